/*
 * Pins down which look `getTheme` picks for a build, partner, colour scheme, language and skin,
 * and that finished themes are shared but never altered. The build is a variable behind a mocked
 * constant, so one run can play several builds. `themeIn` sets the build and the followed partner
 * before it asks for the theme.
 */
import { followPartner } from '@/core/config/partner'

import { getTheme } from './getTheme'
import type { Theme } from './types'

/**
 * The name has to start with "mock": jest lets a lifted factory use outside variables only under
 * that prefix.
 */
let mockBuild = 'pomira'
jest.mock('@/core/config/constants', () => ({
  // A getter, so each read of `PARTNER` sees the build set last; a plain value would be fixed when
  // the module is first loaded.
  get PARTNER() {
    return mockBuild
  },
}))

/** The theme in a partner's build. */
function themeIn(build: string, ...asked: Parameters<typeof getTheme>): Theme {
  mockBuild = build
  // The borrowing of sorvenet's look depends on the followed partner as well as on the argument,
  // so both must name the same one.
  followPartner(() => asked[0])
  return getTheme(...asked)
}

// Each row holds a title, the build, the arguments, what to read and the expected value. For
// dorvale, which has no look, the order shows: a known skin wins, else the build's look. The skin
// "toString" finds nothing, as it would not in a plain object.
test.each<[string, string, Parameters<typeof getTheme>, (theme: Theme) => unknown, unknown]>([
  ['duskvane wears the main theme', 'pomira', ['duskvane', 'light', 'ru-RU'], t => t.NavButton.textColor, '#00b956'],
  ['a section follows the palette', 'pomira', ['pomira', 'light', 'ru-RU'], t => t.NavButton.textColor, '#652D86'],
  ['one radius changes alone', 'pomira', ['pomira', 'light', 'ru-RU'], t => t.constants.radius.dialog, 16],
  ['no dark look: stays light', 'pomira', ['pomira', 'dark', 'ru-RU'], t => t.colorScheme, 'light'],
  ['dark palette', 'pomira', ['duskvane', 'dark', 'ru-RU'], t => t.MainHeader.backgroundColor, '#1f1f1f'],
  ['dark keeps light colours', 'pomira', ['harvik', 'dark', 'ru-RU'], t => t.effectiveSale.background, '#c51f1f'],
  ['dark drops light sections', 'pomira', ['harvik', 'dark', 'ru-RU'], t => t.TabBar.height, 60],
  ['English titles are smaller', 'pomira', ['fennick', 'light', 'en-US'], t => t.MainHeader.fontSizeLarge, 28],
  [
    'a system face leaves no weight on an Armenian one',
    'pomira',
    ['pomira', 'light', 'hy-AM'],
    t => t.PopupLeftIcon.fontStyle,
    { fontFamily: 'NotoSansArmenian-Bold', fontWeight: 'normal' },
  ],
  ['unknown partner: the build’s', 'pomira', ['dorvale', 'light', 'ru-RU'], t => t.colors.MAIN, '#652D86'],
  ['unknown partner with a skin', 'pomira', ['dorvale', 'light', 'ru-RU', 'green'], t => t.colors.MAIN, '#3CA053'],
  ['own look beats a skin', 'pomira', ['fennick', 'light', 'ru-RU', 'green'], t => t.colors.MAIN, '#6F60AA'],
  ['a skin that is none', 'pomira', ['dorvale', 'light', 'ru-RU', 'toString'], t => t.colors.MAIN, '#652D86'],
  ['the maker with a skin', 'brimlark', ['brimlark', 'light', 'ru-RU', 'green'], t => t.colors.MAIN, '#3CA053'],
  [
    'skins keep default sections',
    'brimlark',
    ['brimlark', 'light', 'ru-RU'],
    t => t.Button.textColorDisable,
    '#CAD1D3',
  ],
  ['sorvenet’s build wears its own', 'sorvenet', ['pomira', 'light', 'ru-RU'], t => t.colors.MAIN, '#004388'],
])('%s', (_case, build, asked, read, expected) => {
  expect(read(themeIn(build, ...asked))).toEqual(expected)
})

test('in the maker’s build a customer of the harvik family gets sorvenet’s light look', () => {
  // palgrin is looked up as sorvenet for both schemes; with no dark look under that key, the dark
  // request ends in the light one.
  const theme = themeIn('brimlark', 'palgrin', 'dark', 'ru-RU')
  expect([theme.colors.MAIN, theme.colorScheme]).toEqual(['#004388', 'light'])
})

test('a look is built once, and building others leaves it as it was', () => {
  const light = themeIn('pomira', 'harvik', 'light', 'ru-RU')
  // Looks share nested records with what they were built from, so a merge that wrote into its base
  // would show up in this copy.
  const before = JSON.stringify(light)
  getTheme('harvik', 'dark', 'hy-AM')
  getTheme('harvik', 'light', 'hy-AM')

  expect(getTheme('harvik', 'light', 'ru-RU')).toBe(light)
  // The cache goes by object identity: both languages must lead to the same language object. A
  // fresh `{}` per call in place of `unchanged` would build the theme again.
  expect(getTheme('harvik', 'light', 'pl-PL')).toBe(light)
  expect(JSON.stringify(light)).toBe(before)
})

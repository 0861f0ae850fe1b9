/*
 * Measures whether the colours of every listed look can be told apart: text on its ground, pressed
 * words, the start indicator and touch layers. The first check takes palettes straight from
 * `sourceOf`, the others take finished themes from `getTheme`. Each has its own threshold,
 * strictest for plain text.
 */
import type { ColorKey } from './colors'
import { getTheme } from './getTheme'
import { sourceOf } from './partners/partnerTheme'
import { themes } from './themes'

/** These came with a whole palette: its grey words and its chosen day are as faint as their makers want them. */
const wholePalettes = ['pomira', 'harvik', 'default', 'brimlark', 'green', 'purple', 'redblack', 'orange', 'redwhite']
const theirChoice: ColorKey[] = ['MIST30', 'DATE_SELECT']

/**
 * Text first, then ground. A pair is skipped when either colour is exempt, so a whole palette is
 * still held to four of these seven.
 */
const textOnGround: [ColorKey, ColorKey][] = [
  ['TEXT', 'MIST5'],
  ['MIST80', 'MIST5'],
  ['MIST30', 'BACKGROUND'],
  ['MIST30', 'MIST5'],
  ['ERROR', 'BACKGROUND'],
  ['WHITE', 'ERROR'],
  ['WHITE', 'DATE_SELECT'],
]

/**
 * Relative luminance from 0 for black to 1 for white; expects "#rrggbb" and ignores an alpha pair.
 */
function brightness(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(at => {
    const light = parseInt(color.slice(at, at + 2), 16) / 255
    return light <= 0.04045 ? light / 12.92 : ((light + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

function contrast(one: string, other: string): number {
  const [dark = 0, light = 0] = [brightness(one), brightness(other)].sort((a, b) => a - b)
  // Runs from 1 for equal colours to 21 for black on white (1.05 / 0.05); the order of the
  // arguments does not matter.
  return (light + 0.05) / (dark + 0.05)
}

test.each([...themes.keys()])('%s: texts in our greys and error colours can be read', partner => {
  const { colors } = sourceOf(themes.get(partner) ?? {})
  const isOurs = (color: ColorKey) => !wholePalettes.includes(partner) || !theirChoice.includes(color)
  const pairs = textOnGround.filter(pair => pair.every(isOurs))
  // Keeps the failing pairs, so a failure names them. The main palette's #b2b2b2 on white reaches
  // only about 2.1.
  expect(pairs.filter(([text, ground]) => contrast(colors[text], colors[ground]) < 4.5)).toEqual([])
})

test.each([...themes.keys()])('%s: the words that are pressed can be read', partner => {
  const { colors, LinkInText, NavButton, TabSwitcher } = getTheme(partner, 'light', 'en-US')
  const { AndroidTab, IosTab, activeColor } = TabSwitcher
  const words = [NavButton.textColor, LinkInText.color, AndroidTab.activeTextColor]
  const contrasts = words.map(word => contrast(word, colors.BACKGROUND))
  // A lower bar than for plain text: the main green #00b956 on white gives about 2.6. The iOS tab
  // is measured against its own active fill, not the background.
  expect(Math.min(...contrasts, contrast(IosTab.activeTextColor, activeColor))).toBeGreaterThan(2)
})

test.each([...themes.keys()])('%s: something is seen to turn while the app starts', partner => {
  const { colors, SplashScreen } = getTheme(partner, 'light', 'en-US')
  expect(contrast(SplashScreen.indicatorColor, colors.SPLASHSCREEN)).toBeGreaterThan(1.5)
})

/** How far the strongest of a colour's parts moves when the layer covers the ground. */
function change(layer: string, ground: string): number {
  // Seven per cent black ends in "12", which is 18 of 255, so on white it moves each part by 18.
  const share = layer.length > 7 ? parseInt(layer.slice(7), 16) / 255 : 1
  const parts = [1, 3, 5].map(at => parseInt(layer.slice(at, at + 2), 16) - parseInt(ground.slice(at, at + 2), 16))
  return Math.max(...parts.map(part => Math.abs(part * share)))
}

// duskvane is added by name because `getTheme` gives it the main look without asking `themes`.
test.each(['duskvane', ...themes.keys()])('%s: what is being touched looks touched, by day and by night', partner => {
  // A partner without a dark look gets its light one again in the second round.
  for (const scheme of ['light', 'dark'] as const) {
    const theme = getTheme(partner, scheme, 'en-US')
    const touched = [
      theme.UniversalRow.underlayColor,
      theme.TabSwitcher.touchColor,
      theme.AndroidPopup.underlayColorText,
    ]
    // Some looks change a white button's border and text in place of its ground.
    if (!theme.WhiteButton.disableBorderOnTouch) touched.push(theme.WhiteButton.underlayColor)
    expect(touched.filter(layer => change(layer, theme.colors.BACKGROUND) < 10)).toEqual([])
  }
})

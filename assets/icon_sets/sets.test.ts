import { iconAvatarName } from '@/ui/icons/iconAvatarName'
import { icons as byDefault } from './build/default'
import { icons as duskvane } from './build/duskvane'
import { icons as harvik } from './build/harvik'

test.each([
  ['default', byDefault, 313],
  ['harvik', harvik, 299],
  ['duskvane', duskvane, 311],
])('%s has a sound drawing of each of its icons', (_set, icons, count) => {
  const drawings = Object.values(icons)

  expect(drawings).toHaveLength(count)
  expect(drawings.filter(drawing => !drawing?.path || /NaN|undefined/.test(drawing.path))).toEqual([])
  for (const letter of '09azАЯ') expect(icons).toHaveProperty(iconAvatarName(letter))
})

import { iconAvatarName } from './iconAvatarName'

test.each([
  ['Анна', 'avatar_big_rus_0'],
  ['юля', 'avatar_big_rus_26'],
  ['Ёлкина', 'avatar_big_rus_5'],
  ['Йохан', 'avatar_big_rus_8'],
  ['Ъ', 'avatar_default'],
  ['John', 'avatar_big_j'],
  ['7th floor', 'avatar_big_7'],
  ['Östlund', 'avatar_default'],
  [' John', 'avatar_default'],
  ['', 'avatar_default'],
  [undefined, 'avatar_default'],
])('%j is drawn as %s', (name, icon) => {
  expect(iconAvatarName(name)).toBe(icon)
})

import type { IconName } from '@/assets/icon_sets/names'

/** Each letter's place here is the number in its icon's name. */
const RUSSIAN_LETTERS = 'абвгдежзиклмнопрстуфхцчшщэюя'

/** Letters that share the icon of another one. */
const TWINS: Record<string, string> = { ё: 'е', й: 'и' }

/** The icon with the first letter of a name; without such an icon the plain avatar. */
export function iconAvatarName(name: unknown, small = false): IconName {
  const first = typeof name === 'string' ? name.charAt(0).toLowerCase() : ''
  const family = small ? 'avatar_small' : 'avatar_big'
  if (/^[a-z0-9]$/.test(first)) return `${family}_${first}`

  const place = first ? RUSSIAN_LETTERS.indexOf(TWINS[first] ?? first) : -1
  if (place >= 0) return `${family}_rus_${place}`

  return small ? 'avatar_default_small' : 'avatar_default'
}

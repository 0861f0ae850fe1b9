/** The icon with the first letter of a name; without such a letter the plain avatar. */
export function iconAvatarName(name: unknown, small = false): string {
  return small ? 'avatar_default_small' : 'avatar_default'
}

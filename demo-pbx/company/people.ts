/** "a" administrator, "h" department head, "u" user, "r" limited user. */
export type Role = 'a' | 'h' | 'u' | 'r'

export interface Person {
  login: string
  name: string
  role: Role
  password: string
  extension: string
}

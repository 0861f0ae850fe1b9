export type AccountRole = 'a' | 'h' | 'u' | 'r'

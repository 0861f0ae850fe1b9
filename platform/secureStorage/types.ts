/**
 * Passwords and tokens. Keys are made of letters, digits, ".", "-" and "_".
 * `get` answers null for what is missing or can no longer be read; `set` fails when the device refuses the value.
 */
export interface SecureStorage {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
}

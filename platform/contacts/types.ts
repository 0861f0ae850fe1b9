export interface PhoneBookEntry {
  /** The name as the phone book shows it. */
  name: string
  numbers: string[]
}

/** Everybody in the device's phone book, in its order. Fails without permission. */
export type ReadPhoneBook = () => Promise<PhoneBookEntry[]>

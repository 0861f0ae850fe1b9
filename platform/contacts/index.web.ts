import type { PhoneBookEntry, ReadPhoneBook } from './types'

/** A browser has no phone book; a journey may lay one here before the page loads. */
export const readPhoneBook: ReadPhoneBook = async () => {
  const { phoneBook } = globalThis as { phoneBook?: PhoneBookEntry[] }
  if (!phoneBook) throw new Error('No phone book here')
  return phoneBook
}

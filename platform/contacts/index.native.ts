import { Contact, ContactField } from 'expo-contacts'
import type { ReadPhoneBook } from './types'

const FIELDS = [ContactField.FULL_NAME, ContactField.GIVEN_NAME, ContactField.FAMILY_NAME, ContactField.PHONES] as const

export const readPhoneBook: ReadPhoneBook = async () => {
  const people = await Contact.getAllDetails(FIELDS)
  return people.map(person => ({
    name: (person.fullName || `${person.givenName ?? ''} ${person.familyName ?? ''}`).trim(),
    numbers: (person.phones ?? []).flatMap(phone => phone.number ?? []),
  }))
}

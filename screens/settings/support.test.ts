/*
 * Checks which support lines findContacts yields for a partner's contacts.
 */
import type { PartnerInfo } from '@/core/requests/loginResult'
import { findContacts } from './support'

/**
 * Shared by two partners, so that only the partner's name decides whether the technical line
 * appears.
 */
const tech = { telnumTech: '+7 800 1', supportEmailTech: 'tech@firm.example' }

test.each<[string, string, PartnerInfo, string[]]>([
  ['nothing to offer', 'pomira', {}, []],
  ['a technical line is for duskvane only', 'pomira', tech, []],
  ['duskvane has both lines', 'duskvane', { telnum: '+7 800 2', ...tech }, ['sup', 'tech']],
  ['an address that is none does not count', 'pomira', { supportEmail: 'support' }, []],
  ['a messenger is enough', 'pomira', { telegram: 'https://t.example/firm' }, ['sup']],
])('%s', (_case, partner, info, lines) => {
  // Keeps the names of lines that exist: a sup with contacts and an undefined tech give ['sup'].
  const found = Object.entries(findContacts(info, partner)).flatMap(([line, contacts]) => (contacts ? line : []))
  expect(found).toEqual(lines)
})

import type { Person } from './people'

export interface Company {
  /** Key of the operator that rents the exchange out. */
  partner: string
  people: Person[]
}

export const PASSWORD = 'demo'

export function makeCompany(partner = 'pomira'): Company {
  return {
    partner,
    people: [
      { login: 'admin', name: 'Анна Ковалёва', role: 'a', password: PASSWORD, extension: '101' },
      { login: 'head', name: 'Martin Keller', role: 'h', password: PASSWORD, extension: '102' },
      { login: 'user', name: 'Ольга Соколова', role: 'u', password: PASSWORD, extension: '103' },
      { login: 'limited', name: 'Peter Novak', role: 'r', password: PASSWORD, extension: '104' },
    ],
  }
}

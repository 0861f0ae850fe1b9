import { formatPhone } from './phones'
import type { Random } from './random'

/** "a" administrator, "h" department head, "u" user, "r" limited user. */
export type Role = 'a' | 'h' | 'u' | 'r'

/** Calls that follow somebody to the own mobile. */
export interface Forwarding {
  state: boolean
  /** Only the mobile rings. */
  forward?: boolean | undefined
  /** Seconds until the mobile joins in; null for at once. */
  delay?: string | null | undefined
}

export interface Upload {
  type: string
  data: Buffer
}

export interface Person {
  login: string
  name: string
  position: string
  role: Role
  password: string
  extension: string
  email: string
  /** Digits, or an address in the form of an e-mail. */
  mobile: string
  forwarding: Forwarding
  /** Password of the desk phone. */
  sipPassword: string | undefined
  /** The desk phone is registered. */
  online: boolean
  /** One of the company's own portraits, or what somebody has uploaded. */
  picture: 'drawn' | Upload | undefined
}

export const PASSWORD = 'demo'

/** One for each role, the same in every company. */
const logins: [login: string, name: string, position: string, role: Role][] = [
  ['admin', 'Анна Ковалёва', 'Руководитель офиса', 'a'],
  ['head', 'Martin Keller', 'Head of Sales', 'h'],
  ['user', 'Ольга Соколова', 'Менеджер', 'u'],
  ['limited', 'Peter Novak', 'Courier', 'r'],
]

const names = {
  cyrillic: {
    first: 'Иван Мария Сергей Елена Дмитрий Юлия Глеб Эльвира Тимур Жанна Хасан Яна'.split(' '),
    last: 'Гончаренко Мороз Шульга Бондарь Ткач Левченко Фёдорук Цой Ли Черных Дурново Эрдман'.split(' '),
  },
  latin: {
    first: 'Nora Oscar Ilse Hugo Zoe Victor Wanda Quentin Ulla Xavier Jean-Luc Éva'.split(' '),
    last: 'Lindqvist O’Brien Kowalska Fischer Yilmaz Andersen Moreau Rossi Jansen Petrosyan Beridze Zhou'.split(' '),
  },
}
const positions = ['Менеджер', 'Инженер', 'Бухгалтер', 'Support', 'Sales Manager', 'Логист', '']
const forwardings: Forwarding[] = [
  { state: false },
  { state: true, forward: false, delay: '10' },
  { state: true, forward: true, delay: null },
  { state: false, forward: false, delay: null },
]

export function makePeople(count: number, random: Random): Person[] {
  return Array.from({ length: count }, (_, index) => {
    const { first, last } = random.chance(0.6) ? names.cyrillic : names.latin
    const [login, name, position, role] = logins[index] ?? [
      `user${index}`,
      `${random.pick(first)} ${random.pick(last)}`,
      random.pick(positions),
      random.chance(0.1) ? 'h' : 'u',
    ]
    return {
      login,
      name,
      position,
      role,
      password: PASSWORD,
      extension: extensionOf(index, count),
      email: role === 'r' ? '' : `${login}@firm.example`,
      mobile: `7900${random.between(1000000, 9999999)}`,
      forwarding: { ...(forwardings[index % forwardings.length] ?? { state: false }) },
      sipPassword: index % 3 === 2 ? undefined : `Phone${index}desk`,
      online: random.chance(0.7),
      picture: index % 3 === 0 ? 'drawn' : undefined,
    }
  })
}

/** All extensions of a company have the same number of digits. */
function extensionOf(index: number, count: number) {
  return String((count < 800 ? 200 : 2000) + index)
}

/** As the exchange lists somebody. */
export function summarizePerson({ login, name, position, role, online }: Person) {
  return { l: login, n: name, j: position, r: role, userRole: role, sip: online }
}

export function describePerson(person: Person) {
  return {
    ...summarizePerson(person),
    e: person.email,
    t: person.mobile,
    ft: /^\d+$/.test(person.mobile) ? formatPhone(person.mobile) : person.mobile,
    ext: person.extension,
    rr: person.forwarding,
    hasSipPass: person.sipPassword !== undefined,
  }
}

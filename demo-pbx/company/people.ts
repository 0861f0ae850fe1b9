import { formatPhone } from './phones'
import type { Random } from './random'

/** "a" administrator, "h" department head, "u" user, "r" limited user. */
export type Role = 'a' | 'h' | 'u' | 'r'

export interface Person {
  login: string
  name: string
  position: string
  role: Role
  password: string
  extension: string
  email: string
  mobile: string
  /** The desk phone is registered. */
  online: boolean
  hasPicture: boolean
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
    first: 'Иван Мария Сергей Елена Дмитрий Юлия Щукарь Эльвира Тимур Жанна Хасан Яна'.split(' '),
    last: 'Гончаренко Мороз Шульга Бондарь Ткач Левченко Фёдорук Цой Ли Черных Дурново Эрдман'.split(' '),
  },
  latin: {
    first: 'Nora Oscar Ilse Hugo Zoe Victor Wanda Quentin Ulla Xavier Jean-Luc Éva'.split(' '),
    last: 'Lindqvist O’Brien Kowalska Fischer Yilmaz Andersen Moreau Rossi Jansen Petrosyan Beridze Zhou'.split(' '),
  },
}
const positions = ['Менеджер', 'Инженер', 'Бухгалтер', 'Support', 'Sales Manager', 'Логист', '']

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
      online: random.chance(0.7),
      hasPicture: index % 3 === 0,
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
    ft: formatPhone(person.mobile),
    ext: person.extension,
    rr: { state: false },
  }
}

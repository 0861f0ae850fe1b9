import type { Person } from './people'
import type { Random } from './random'

export interface Department {
  id: string
  name: string
  extension: string
  head: string
  members: string[]
}

const names = ['Продажи', 'Support', 'Бухгалтерия', 'Склад', 'Marketing', 'Доставка', 'Сервис', 'Purchasing']

export function makeDepartments(count: number, people: Person[], random: Random): Department[] {
  const heads = people.filter(({ role }) => role === 'h')
  return Array.from({ length: count }, (_, index) => {
    const head = heads[index % heads.length]?.login ?? ''
    const others = Array.from({ length: random.between(2, 12) }, () => random.pick(people).login)
    const round = Math.floor(index / names.length)
    return {
      id: `dep${index + 1}`,
      name: [names[index % names.length], round || ''].join(' ').trim(),
      extension: String((people.length < 800 ? 900 : 9000) + index),
      head,
      members: [...new Set([head, ...others])],
    }
  })
}

export function summarizeDepartment({ id, name, members }: Department) {
  return { id, n: name, m: members.length, cm: members.length, co: 'ALL' }
}

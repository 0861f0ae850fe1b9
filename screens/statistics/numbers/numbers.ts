import type { StatisticPhonesData } from '@/core/requests/statistics'

/** Calls that have reached a company number, or the different people who have called it. */
export interface NumberCounts {
  number: string
  all: number
  missed: number
}

/** The most called first, or the other way round. Equally called ones keep the order of the exchange. */
export function readNumbers({ total = {} }: StatisticPhonesData = {}, isUnique: boolean, isAscending: boolean) {
  const first = isUnique ? 2 : 0
  const numbers = Object.entries(total).map(([number, counts]): NumberCounts => {
    return { number, all: counts[first] ?? 0, missed: counts[first + 1] ?? 0 }
  })
  return numbers.sort((a, b) => (isAscending ? a.all - b.all : b.all - a.all))
}

export const sumUp = (numbers: readonly NumberCounts[]) => ({
  all: numbers.reduce((sum, { all }) => sum + all, 0),
  missed: numbers.reduce((sum, { missed }) => sum + missed, 0),
})

/** "3 (30%)" */
export const writeMissed = ({ all, missed }: Omit<NumberCounts, 'number'>) =>
  `${missed} (${all && Math.round((100 * missed) / all)}%)`

/*
 * Checks a wanted internal number and proposes free ones, treating people and departments as one
 * pool. The first person's number sets the length for everybody, three digits if there are no
 * people.
 */
import type { Company } from './company'

/** Employees and departments share their internal numbers. */
export function findExtensionError({ people, departments }: Company, extension: string, owner?: object) {
  if (extension.length !== (people[0]?.extension.length ?? 3)) return 'ext_length'
  // The owner is compared by identity, so pass the stored object itself to let it keep its number.
  const isTaken = [...people, ...departments].some(one => one !== owner && one.extension === extension)
  return isTaken ? 'ext_exists' : undefined
}

export function listFreeExtensions({ people, departments }: Company, count: number) {
  const taken = new Set([...people, ...departments].map(({ extension }) => extension))
  // Three digits start at 200, four at 2000.
  const first = 2 * 10 ** ((people[0]?.extension.length ?? 3) - 1)
  // Even if every taken number lies in this stretch, enough remain: 32 taken and 5 wanted make 37
  // candidates.
  const all = Array.from({ length: taken.size + count }, (_, index) => String(first + index))
  return all.filter(extension => !taken.has(extension)).slice(0, count)
}

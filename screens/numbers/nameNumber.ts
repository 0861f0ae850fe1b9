import type { TelnumSummary } from '@/core/requests/numbers'

/** The name of a number stands over it; without one the number is the title. */
export const nameNumber = ({ tnn, ftn }: Partial<Pick<TelnumSummary, 'tnn' | 'ftn'>>) => ({
  title: tnn || ftn,
  subtitle: tnn ? ftn : undefined,
})

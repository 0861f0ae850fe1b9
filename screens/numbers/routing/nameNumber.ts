import type { TelnumSummary } from '@/core/requests/numbers'

/** The name of a number stands over it; without one the number is the title. */
export const nameNumber = ({ tnn, ftn }: Partial<Pick<TelnumSummary, 'tnn' | 'ftn'>>) => ({
  title: tnn || ftn || undefined, // the exchange may have null for both
  subtitle: tnn ? ftn : undefined,
})

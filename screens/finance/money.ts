import { formatNumber } from '@/core/utils/patterns'

/** A sum of hundredths as people read it: "1 234.56", "950". Everything is added up before: this divides once. */
export const formatSum = (hundredths: number) => formatNumber(formatPlainSum(hundredths))

export const formatPlainSum = (hundredths: number) => String(Math.round(hundredths) / 100)

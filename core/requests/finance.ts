import type { Command } from '@/core/session/types'

/** Money is a whole number of hundredths. */
export interface Charge {
  timestamp: string
  long_comment?: string
  comment?: string
  /** "info" shows no sum. */
  kind?: string
  service?: string
  fail?: unknown
  amount?: number
  /** Parts of the charge, made at the same time. */
  sub_charge?: Omit<Charge, 'timestamp'>[]
}

export interface TariffOption {
  Name: string
  LongName: string
  MonthlyFee: number
  /** Set while the option is free. */
  PromoTill?: unknown
}

interface DomainStatus {
  /** "demo", "commercial", "frozen", "blocked" … */
  state?: string
  deadline?: string
  nextrenew?: string
  renew_date?: string
  frozenexpire?: string
  error?: unknown
}

interface TariffInfo {
  fee?: number
  real_name?: string
  /** Employees included, and employees in all. */
  seats?: number
  total_seats?: number
  callback?: number
  record?: number
  error?: unknown
}

export interface TariffResponse {
  s?: DomainStatus
  t?: TariffInfo
  ext?: { exts?: TariffOption[]; error?: unknown }
  /** The number that pays, formatted. */
  fm?: string
  /** Options that stay ordered, and until when the others last. */
  o?: { extensions?: string[]; deadline?: string }
  /** The latest charges, and how many there are in all. */
  ch?: Charge[]
  tch?: number
}

export interface HarvikTariffInfo {
  tariffName?: string
  clientIsDemo?: unknown
  tariffCost?: number
  added_extensions?: Record<string, { count: number } | null>
  extensions?: Record<string, { cost: number } | null>
  /** Comes in whole units, unlike the other sums. */
  telnumsConst?: number
  addedMinutesPkgs?: Record<string, { sum: number }[] | null>
}

export function getTariffData(): Command<TariffResponse> {
  return { '': 'tariff', compact: true }
}

export function getChangesHistoryData(): Command<Charge[]> {
  return { '': 'charges', compact: true }
}

export function getHarvikTariffData(): Command<{ extensions?: HarvikTariffInfo }> {
  return { '': 'harviktariff', compact: true }
}

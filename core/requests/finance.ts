import { isRecord } from '@/core/exchange/frames'
import { anything, byKey, list, maybe, number, or, record, text, type Kind, type Of } from '@/core/exchange/kinds'
import { reply, type Command } from '@/core/exchange/types'

// Money is a whole number of hundredths.

const chargeFields = {
  long_comment: text,
  comment: text,
  /** "info" shows no sum. */
  kind: text,
  service: text,
  fail: anything,
  amount: number,
}

const charge = record(
  {
    /** Empty where the exchange names no time. */
    timestamp: or(text, ''),
  },
  {
    ...chargeFields,
    /** Parts of the charge, made at the same time. */
    sub_charge: list(record({}, chargeFields)),
  },
)
export type Charge = Of<typeof charge>

const option = record(
  {},
  {
    Name: text,
    LongName: text,
    MonthlyFee: number,
    /** Set while the option is free. */
    PromoTill: anything,
  },
)
export type TariffOption = Of<typeof option>

/** The exchange may also tell of a failure inside a part of its answer. */
const unlessFailed =
  <Value>(part: Kind<Value>): Kind<Value> =>
  (value, mended) =>
    isRecord(value) && value.error ? null : part(value, mended)

const domainStatus = record(
  {},
  {
    /** "demo", "commercial", "frozen", "blocked" … */
    state: text,
    deadline: text,
    nextrenew: text,
    renew_date: text,
    frozenexpire: text,
  },
)

const version = record(
  {},
  {
    fee: number,
    real_name: text,
    /** Employees included, and employees in all. */
    seats: number,
    total_seats: number,
    callback: number,
    record: number,
  },
)

/** Those that can't be read must not cost the page. */
const latestCharges: Kind<Charge[]> = (value, mended) =>
  value === undefined ? null : or(list(charge), [])(value, mended)

const tariff = record(
  {
    s: unlessFailed(domainStatus),
    t: unlessFailed(version),
    ext: unlessFailed(record({}, { exts: list(option) })),
    /** The number that pays, formatted. */
    fm: (value, mended) => text(value, mended) || null,
    /** The latest charges, and how many there are in all. */
    ch: latestCharges,
    tch: maybe(number),
  },
  {
    /** Options that stay ordered, and until when the others last. */
    o: record({}, { extensions: list(text), deadline: text }),
  },
)
export type TariffResponse = Of<typeof tariff>

const harvikTariff = record(
  {},
  {
    tariffName: text,
    clientIsDemo: anything,
    tariffCost: number,
    /** What has never been ordered may stand there as null. */
    added_extensions: byKey(maybe(record({}, { count: number }))),
    extensions: byKey(maybe(record({}, { cost: number }))),
    /** Comes in whole units, unlike the other sums. */
    telnumsConst: number,
    addedMinutesPkgs: byKey(list(record({}, { sum: number }))),
  },
)
export type HarvikTariffInfo = Of<typeof harvikTariff>

export const getTariffData = () => ({ '': 'tariff', compact: true, [reply]: tariff }) satisfies Command

export const getChangesHistoryData = () => ({ '': 'charges', compact: true, [reply]: list(charge) }) satisfies Command

export const getHarvikTariffData = () =>
  ({
    '': 'harviktariff',
    compact: true,
    [reply]: record({ extensions: harvikTariff }, {}),
  }) satisfies Command

import { PLAN } from '@/core/config/plans'
import type { HarvikTariffInfo, TariffOption, TariffResponse } from '@/core/requests/finance'
import { universalDayAddUTCFormat } from '@/core/utils/dates'
import { russianDeclension } from '@/core/utils/format'
import { fixPretext } from '@/texts/shortWords'
import { currentTexts } from '@/texts/table'
import { formatPlainSum, formatSum } from './money'

/** One line of the price list. */
export interface PriceRow {
  name: string
  small?: string
  /** The sum as it is read; the currency follows, with or without a blank between them. */
  sum: string
  currency: string
  /** Until when an option can still be used. */
  note?: string
}

export interface PriceList {
  rows: PriceRow[]
  total?: PriceRow
}

type Tariff = Pick<TariffResponse, 't' | 'ext' | 'o'>

/** Employees and options that the company has ordered, by the option's key. */
const countOption = ({ Name }: TariffOption, { total_seats = 0, seats = 0, callback = 0, record = 0 }: Tariff['t']) => {
  switch (Name) {
    case 'addseat':
      return Math.max(0, total_seats - seats)
    case 'callback':
      return callback
    case 'callsrecord':
      return record
    default:
      return 1
  }
}

/** The plan, its options and what they cost together in a month. */
export function listPrices({ t, ext: { exts = [] }, o }: Tariff, tzo?: number): PriceList {
  const texts = currentTexts
  const { fee = 0, seats = 0 } = t
  const options = exts.map(option => {
    const count = countOption(option, t)
    return { option, count, price: option.PromoTill ? 0 : (option.MonthlyFee ?? 0) * count }
  })
  const total = fee > 0 ? options.reduce((sum, { price }) => sum + price, fee) : 0
  const lastDay = o?.deadline ? formatDay(o.deadline, tzo) : ''

  return {
    rows: [
      {
        name: `${texts.TARIFF} «${t.real_name ?? ''}»`,
        small: `${seats || ''} ${russianDeclension(texts.employeeTitles, seats)}`.trim(),
        sum: formatSum(fee),
        currency: texts.RUB,
      },
      ...options.map(({ option, count, price }) => ({
        name: fixPretext(nameOption(option, count)),
        sum: formatSum(price),
        currency: ` ${texts.RUB}`,
        note: lastDay && isEnding(option, o) ? texts.OPTION_AVAILABLE_UNTIL.replace('{1}', lastDay) : undefined,
      })),
    ],
    total: { name: texts.ITOGO, sum: formatSum(total), currency: texts.RUB },
  }
}

const nameOption = ({ Name, LongName }: TariffOption, count: number) =>
  Name === 'addseat' ? `${count} ${russianDeclension(currentTexts.extraEmployeeTitles, count)}` : (LongName ?? '')

const isEnding = ({ Name = '' }: TariffOption, order: Tariff['o']) =>
  !!order?.extensions && !order.extensions.includes(Name)

function formatDay(date: string, tzo = 0) {
  return Number.isNaN(Date.parse(date)) ? '' : universalDayAddUTCFormat(date, -tzo, 'DD MMMM')
}

/** The price list of the harvik family: it groups no digits, and its fee for numbers comes in whole units. */
export function listHarvikPrices(info: HarvikTariffInfo): PriceList {
  const texts = currentTexts
  if (info.clientIsDemo) return { rows: [{ name: texts.DEMO, sum: texts.DEMO_COST, currency: '' }] }

  const { added_extensions: added = {}, extensions = {}, addedMinutesPkgs = {} } = info
  const options = sumOf(Object.entries(added), ([key, ordered]) => (ordered?.count ?? 0) * (extensions[key]?.cost ?? 0))
  const minutes = sumOf(Object.values(addedMinutesPkgs).flat(), ({ sum = 0 }) => sum)
  const costs: [name: string, cost: number][] = [
    [texts.ADDED_EXTENSIONS, options],
    [texts.TARIFF_PHONE, (info.telnumsConst ?? 0) * 100],
    [texts.DDED_MINUTES_PKGS, minutes],
  ]
  const paid: typeof costs = [
    [`${texts.CURRENT_RATE} «${info.tariffName ?? ''}»`, info.tariffCost ?? 0],
    ...costs.filter(([, cost]) => cost > 0),
  ]
  const total = sumOf(paid, ([, cost]) => cost)
  return {
    rows: paid.map(([name, cost]) => ({ name, sum: formatPlainSum(cost), currency: ` ${texts.RUB}` })),
    total: total > 0 ? { name: texts.ITOGO, sum: formatPlainSum(total), currency: texts.RUB } : undefined,
  }
}

const sumOf = <Item>(items: readonly Item[], read: (item: Item) => number) =>
  items.reduce((sum, item) => sum + read(item), 0)

/** What the company's version can do, and whether somebody has to be called to change it. */
export function describeVersion({ clientIsDemo, tariffName }: HarvikTariffInfo) {
  const texts = currentTexts
  if (clientIsDemo) return { text: texts.TARIFF_VERSION_DEMO, hasNumber: true }
  if (tariffName === PLAN.INDIVIDUAL) return { text: texts.TARIFF_VERSION_INDIVIDUAL, hasNumber: true }
  return { text: texts.TARIFF_VERSION_BISNESS, hasNumber: false }
}

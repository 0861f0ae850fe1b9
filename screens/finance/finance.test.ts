import type { HarvikTariffInfo } from '@/core/requests/finance'
import { changeTexts } from '@/texts/table'
import { describeCharge, flattenCharges, groupCharges } from './charges'
import { countDaysKept } from './paymentDates'
import { listHarvikPrices, listPrices, type PriceList } from './priceRows'

const show = ({ rows, total }: PriceList) => [...rows, ...(total ? [total] : [])].map(row => row.sum + row.currency)
const option = (Name: string, MonthlyFee: number, PromoTill?: string) => ({
  Name,
  LongName: Name,
  MonthlyFee,
  PromoTill,
})

beforeAll(() => changeTexts('ru-RU', 'pomira'))

test.each<[string, Parameters<typeof listPrices>[0], string[]]>([
  [
    'options in several pieces, one of them free',
    { t: { fee: 150_000, callback: 2 }, ext: { exts: [option('callback', 50_000), option('sms', 9_900, 'May')] } },
    ['1 500₽/мес.', '1 000 ₽/мес.', '0 ₽/мес.', '2 500₽/мес.'],
  ],
  [
    'kopecks that binary fractions would spoil',
    { t: { fee: 110, record: 3 }, ext: { exts: [option('callsrecord', 70), option('fax', 1)] } },
    ['1.1₽/мес.', '2.1 ₽/мес.', '0.01 ₽/мес.', '3.21₽/мес.'],
  ],
  [
    'additional employees',
    { t: { fee: 1_000, seats: 10, total_seats: 12 }, ext: { exts: [option('addseat', 15_050)] } },
    ['10₽/мес.', '301 ₽/мес.', '311₽/мес.'],
  ],
  [
    'no count of employees: the price must not fall',
    { t: { fee: 1_000, seats: 10 }, ext: { exts: [option('addseat', 15_000)] } },
    ['10₽/мес.', '0 ₽/мес.', '10₽/мес.'],
  ],
  ['no fee', { t: {}, ext: { exts: [option('fax', 100)] } }, ['0₽/мес.', '1 ₽/мес.', '0₽/мес.']],
])('a month with %s', (_case, tariff, sums) => expect(show(listPrices(tariff))).toEqual(sums))

test.each<[string, HarvikTariffInfo, string[]]>([
  [
    'all parts; the fee for numbers comes in whole units, what was never ordered as nothing',
    {
      tariffCost: 150_000,
      added_extensions: { record: { count: 3 }, unknown: { count: 5 }, callback: undefined },
      extensions: { record: { cost: 10_010 } },
      telnumsConst: 350,
      addedMinutesPkgs: { city: [{ sum: 10_000 }, { sum: 0 }], abroad: [] },
    },
    ['1500 ₽/мес.', '300.3 ₽/мес.', '350 ₽/мес.', '100 ₽/мес.', '2250.3₽/мес.'],
  ],
  ['a demo version', { clientIsDemo: true, tariffCost: 100 }, ['Бесплатно']],
])('harvik: %s', (_case, info, sums) => expect(show(listHarvikPrices(info))).toEqual(sums))

test('an option that ends says when', () => {
  const ext = { exts: [option('fax', 100), option('callback', 100)] }
  const { rows } = listPrices({ t: {}, ext, o: { extensions: ['fax'], deadline: '2026-05-20T21:00:00Z' } }, -180)
  expect(rows.map(({ note }) => note)).toEqual([undefined, undefined, expect.stringContaining('21 мая')])
})

test('charges stand under their days, with their parts; one without a date joins the day above it', () => {
  const [may3, may2] = ['2026-05-03T09:00:00Z', '2026-05-02T09:00:00Z']
  const charges = [
    { timestamp: may3, amount: 1, sub_charge: [{ amount: 2 }] },
    { timestamp: may2, amount: 3 },
    { timestamp: '', amount: 4 },
    { timestamp: may3, amount: 5 },
  ]
  const days = groupCharges(flattenCharges(charges)).map(({ day, charges: ofDay }) => [
    day,
    ofDay.map(one => one.amount),
  ])
  expect(days).toEqual([
    ['3 мая 2026', [1, 2, 5]],
    ['2 мая 2026', [3, 4]],
  ])
})

test.each([
  [{ amount: 123_456 }, '1 234.56'],
  [{ kind: 'info', amount: 100 }, undefined],
  [{ fail: true, comment: 'ВАТС. Изменение условий', amount: 100 }, undefined],
  [{}, '0'],
])('of the charge %j the sum is %s', (charge, sum) =>
  expect(describeCharge({ timestamp: 'soon', long_comment: 'Номер', ...charge })).toMatchObject({
    sum,
    text: expect.not.stringMatching(/NaN|Invalid/),
  }),
)

test.each([
  ['2026-05-30T21:00:00Z', 10],
  ['2026-05-01T21:00:00Z', 0],
  [undefined, undefined],
])('data kept until %s is kept for %s days', (frozenexpire, days) => {
  const today = new Date('2026-05-20T21:00:00Z')
  expect(countDaysKept({ frozenexpire }, -180, today)).toBe(days)
})

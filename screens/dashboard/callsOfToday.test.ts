import type { Ask } from '@/core/exchange/types'
import type { StatisticCallsData } from '@/core/requests/statistics'
import { loadCallsOfToday } from './callsOfToday'

const slot: [string, string] = ['2027-06-04T21:00:00.000Z', '2027-06-05T20:59:59.000Z']

async function load(reply: StatisticCallsData | 'refused') {
  const sent: unknown[] = []
  const ask = async (command: { '': string }) => {
    sent.push(command)
    if (command[''] === 'historyexists') return { ok: true, data: { exists: true } }
    return reply === 'refused' ? { ok: false, reason: reply, error: 'BUSY' } : { ok: true, data: reply }
  }
  const answer = await loadCallsOfToday(ask as Ask, -180)
  return { sent, counts: answer.ok && answer.data.counts }
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-06-05T12:00:00') }))
afterEach(() => jest.useRealTimers())

test.each<[string, StatisticCallsData | 'refused', unknown]>([
  ['a day with calls', { data: [[22, 29, 4, 51, 3]], interval: [slot] }, { in: 22, out: 29, missed: 4 }],
  ['a day without calls', { data: [undefined], interval: [slot] }, undefined],
  ['an answer without bounds', { data: [undefined] }, { in: 0, out: 0, missed: 0 }],
  ['a refusal', 'refused', undefined],
])('%s', async (_case, reply, expected) => {
  expect((await load(reply)).counts).toEqual(expected)
})

test('asks for the whole day on the company’s clock', async () => {
  const { sent } = await load({})
  const bounds = { start: '2027-06-04T21:00:00.000Z', end: '2027-06-05T20:59:59.000Z' }
  expect(sent).toContainEqual(expect.objectContaining({ '': 'getstat', type: 'counts', period: 'd', ...bounds }))
})

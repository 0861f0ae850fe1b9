import type { Command, Sender, ServerReply } from '@/core/exchange/types'
import { ampAuthProps } from '@/core/session/ampAuthProps'
import { productAnalytics } from '@/platform/analyticsServices'
import { ampEvents } from './ampEvents'
import { EXPIRATION_TYPE, amplitudeCountedEvent } from './amplitude'

const DAY_MS = 86_400_000

test('the reports know 263 events, odd blanks included', () => {
  const names = Object.values<string>(ampEvents)
  expect(new Set(names).size).toBe(263)
  expect(names.filter(name => name !== name.trim() || name.includes('  '))).toEqual([
    '[history]  filter numbers edit submit',
    '[history]  filter numbers edit cancel',
    '[history] change speed ',
    '[history] menu share\t',
    '[history internal] change speed ',
  ])
})

describe('counted events', () => {
  const sent = jest.spyOn(productAnalytics, 'event')
  const session = jest.spyOn(productAnalytics, 'getSessionId')

  beforeEach(() => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
    sent.mockClear()
  })
  afterEach(() => jest.useRealTimers())

  test.each([
    [EXPIRATION_TYPE.DATE, [1, 2, 3, 1]],
    [EXPIRATION_TYPE.SESSION, [1, 2, 1, 2]],
  ])('by %s: two at once, one in a new session, one on the next day', async (window, counts) => {
    const count = () => amplitudeCountedEvent(`counted by ${window}`, { screen: 'a' }, {}, window)
    session.mockResolvedValue('1')
    await Promise.all([count(), count()])
    session.mockResolvedValue('2')
    await count()
    jest.setSystemTime(Date.now() + DAY_MS)
    await count()
    expect(sent.mock.calls.map(([, properties]) => properties)).toEqual(counts.map(count => ({ screen: 'a', count })))
  })
})

test.each<[string, ServerReply, object]>([
  [
    'the company',
    {
      response: {
        domainCreated: '2020-03-01T22:00:00Z',
        statistic: true,
        departaments: 3,
        tariff: { t: { name: 'Big' } },
      },
    },
    {
      '[Domain] Domain created': '2020-03-01',
      '[Domain] Statistic': 'yes',
      '[Domain] Departaments': 3,
      '[Domain] Tariff': 'Big',
    },
  ],
  [
    'a refusal',
    { error: 'FORBIDDEN' },
    { '[Domain] Statistic': 'no', '[Domain] Accounts': 0, '[Domain] Tariff': null },
  ],
])('a signed-in user is described, with %s', async (_case, reply, company) => {
  const session: Sender = { sendRequest: (_command: Command, onReply) => onReply(reply) }
  const noon = new Date().setHours(12, 0, 0, 0)
  const dates = [noon - 3 * DAY_MS, noon - 3 * DAY_MS + 1000, noon - 20 * DAY_MS]

  expect(
    await ampAuthProps(session, '702@firm.example', { userRole: 'h', r: 'u', srv: ['emotion'] }, dates),
  ).toMatchObject({
    userId: '702@firm.example',
    '[Account] Domain': 'firm.example',
    '[Account] Role': 'group_head',
    '[Domain] Emotional': 'yes',
    '[Account] 2 weeks activity': '1',
    '[Account] all activity in 2 weeks': '2',
    ...company,
  })
})

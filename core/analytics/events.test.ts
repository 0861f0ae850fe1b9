import { settings } from '@/core/config/settings'
import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { appAnalytics, usageAnalytics } from '@/platform/analyticsServices'
import { crashReports } from '@/platform/crashReports'
import { analyticsEvent, setAnalyticProps } from './events'

const post = jest.fn((address: string, { body }: { body: string }) => Promise.resolve())
/** Lets the post wait until the screen has been painted, and go. */
const settle = () => jest.advanceTimersByTimeAsync(60)

async function report(...event: Parameters<typeof analyticsEvent>) {
  const usage = jest.spyOn(usageAnalytics, 'event').mockClear()
  const app = jest.spyOn(appAnalytics, 'event').mockClear()
  const crash = jest.spyOn(crashReports, 'setAttribute').mockClear()
  post.mockClear()
  analyticsEvent(...event)
  await settle()

  const { clientInfo, ...posted } = JSON.parse(post.mock.calls[0]?.[1].body ?? '{}')
  expect(app.mock.calls).toEqual(usage.mock.calls)
  return { event: usage.mock.calls[0], lastAction: crash.mock.calls[0]?.[1], posted }
}

jest.useFakeTimers()
beforeEach(() => {
  globalThis.fetch = post as unknown as typeof fetch
  settings.metricsUrl = 'https://metrics.example/sys/metric'
})

test.each<[Parameters<typeof analyticsEvent>, unknown, string | undefined, object]>([
  [[''], undefined, undefined, {}],
  [['push_open'], ['push_open', undefined], 'push_open', { event: 'push_open', partner: 'pomira' }],
  [
    ['open_app', 'screen'],
    ['open_app', undefined],
    'open_app',
    { event: 'open_app', partner: 'pomira', type: 'screen' },
  ],
  [
    ['click', 'place', 'actual'],
    ['click', { place: 'actual' }],
    'click',
    { event: 'click', partner: 'pomira', type: 'place', status: 'actual' },
  ],
  [['set', 'on', false], ['set', { on: false }], 'set', { event: 'set', partner: 'pomira', type: 'on' }],
  [['share', { app: 'mail' }], ['share', { app: 'mail' }], 'share', {}],
])('%j reaches each service in its own form', async (args, event, lastAction, posted) => {
  expect(await report(...args)).toEqual({ event, lastAction, posted })
})

test('the collector hears who is signed in, and only over a secure address', async () => {
  store.dispatch({ type: LOGIN_SUCCESS, account: '702@firm.example', ws: null })
  expect((await report('a')).posted).toMatchObject({ account: '702@firm.example' })

  settings.metricsUrl = 'http://metrics.example/sys/metric'
  expect((await report('a')).posted).toEqual({})
})

test('user properties go to app analytics as texts', () => {
  const set = jest.spyOn(appAnalytics, 'setUserProperty').mockClear()
  setAnalyticProps({ login: '+7 900', loggedin: false })
  expect(set.mock.calls).toEqual([
    ['login', '7 900'],
    ['loggedin', ''],
  ])
})

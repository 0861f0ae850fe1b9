import { appAnalytics, productAnalytics, usageAnalytics } from '@/platform/analyticsServices'
import { crashReports } from '@/platform/crashReports'
import { amplitudeEvent } from './amplitude'
import { crashLog, crashlyticsLog, logContentView } from './crashLog'
import { analyticsEvent, setAnalyticProps } from './events'
import { sentEvents } from './sentEvents'

const secret = 'hunter2'
const longSecret = 'open, "sesame" & hunter2'
const reply = {
  error: 'FORBIDDEN',
  authtoken: secret,
  user: { pwd: secret, sipPass: secret },
  list: [{ token: secret, password: longSecret }],
}
const address = `https://firm.example/uploadavatar?account=702&token=${secret}`

test('secrets reach no service and no log, however they are handed over', () => {
  const services = [crashReports, usageAnalytics, appAnalytics, productAnalytics]
  const spies = services.flatMap(service =>
    Object.keys(service).map(method => jest.spyOn(service, method as never) as jest.SpyInstance),
  )

  for (const data of [reply, address, JSON.stringify(reply), new Error(address), { url: address }]) {
    crashLog('login', data)
    crashlyticsLog(data)
    logContentView('Login', String(data), { data })
    analyticsEvent('login', { data })
    analyticsEvent('login', 'data', data)
    amplitudeEvent('login', { data }, { data })
    setAnalyticProps({ data })
  }

  const told = JSON.stringify([
    spies.flatMap(spy => spy.mock.calls.map(call => call.map(String).concat(JSON.stringify(call)))),
    sentEvents,
  ])
  expect(told).toContain('FORBIDDEN')
  expect(told).not.toContain(secret)
})

test('what cannot be written as JSON is reported all the same', () => {
  const record = jest.spyOn(crashReports, 'recordError').mockClear()
  const session: { self?: object } = {}
  session.self = session
  for (const data of [5, undefined, 'no answer', session]) crashLog('login', data)
  expect(record.mock.calls.map(([error]) => error.message)).toEqual([
    '@@@ LOGIN error = 5',
    '@@@ LOGIN error = undefined',
    '@@@ LOGIN error = "no answer"',
    '@@@ LOGIN error = "unreadable"',
  ])
})

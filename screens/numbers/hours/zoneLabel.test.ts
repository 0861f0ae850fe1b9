import { textWithUTC } from './zoneLabel'

const names = { 'US/Eastern': 'East', 'Asia/Kolkata': 'India', 'Europe/London': 'London', 'Mars/Base': 'Mars' }
const winter = '2026-12-31T23:30:00Z' // in India the next year has begun
const summer = '2026-07-01T00:00:00Z'

test.each<[string, string, string | undefined]>([
  ['US/Eastern', winter, '(UTC-05:00) East'],
  ['US/Eastern', summer, '(UTC-04:00) East'],
  ['Asia/Kolkata', winter, '(UTC+05:30) India'],
  ['Europe/London', winter, '(UTC+00:00) London'],
  ['Mars/Base', winter, 'Mars'],
  ['Europe/Moscow', winter, undefined],
])('%s at %s: %s', (zone, now, label) => {
  expect(textWithUTC(zone, names, new Date(now))).toBe(label)
})

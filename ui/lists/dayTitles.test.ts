/*
 * Checks the titles of getCalendarTime with the clock stopped at 23:30 on 4 May 2026 and Russian
 * texts, in the device's own time zone, whichever that is.
 */
import { changeTexts } from '@/texts/table'
import { getCalendarTime } from './dayTitles'

const LATE_EVENING = new Date(2026, 4, 4, 23, 30)
const sameZone = LATE_EVENING.getTimezoneOffset()
/**
 * Offsets are minutes and fall eastwards, so 60 less makes it 00:30 on 5 May there.
 */
const hourAhead = sameZone - 60

beforeAll(() => changeTexts('ru-RU', 'pomira'))
beforeEach(() => jest.useFakeTimers({ now: LATE_EVENING }))
afterEach(() => jest.useRealTimers())

test.each<[string, string, number, string]>([
  ['today', '2026-05-04T10:00', sameZone, 'Сегодня, 4 мая'],
  ['yesterday', '2026-05-03T10:00', sameZone, 'Вчера, 3 мая'],
  ['an earlier day', '2026-05-02T10:00', sameZone, 'суббота, 2 мая'],
  ['today, when the domain has a new day already', '2026-05-04T10:00', hourAhead, 'понедельник, 4 мая'],
  ['a date that cannot be read', 'soon', sameZone, ''],
])('titles %s', (_case, date, tzo, title) => {
  expect(getCalendarTime(date, tzo)).toBe(title)
})

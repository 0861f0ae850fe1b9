/*
 * Pins down the date helpers: bounds, ranges, texts, durations and counts of days. Many of them
 * read the one global locale of dayjs, so it is set back to English before each test and a test
 * may change it freely. Local dates are built from their parts and UTC ones from ISO texts, which
 * keeps the results the same in any time zone.
 */
import {
  capitaliseFirstLetter,
  changeLocaleMoment,
  daysBettweenDates,
  daysInfoBettweenDates,
  endOfDay,
  endOfMonth,
  formatDate,
  formatWait,
  futureDay,
  getBeginDate,
  getEndDate,
  getTimeWithDay,
  monthAgo,
  startOfWeek,
  statisticDayAddUTCFormat,
  statisticDayFormat,
  statisticDayUTCFormat,
  statisticFormMonthNumberFormat,
  statisticFormWeekDayFormat,
  statisticSecondsToMin,
  statisticWeekFormat,
  toDomainTime,
} from './dates'

/**
 * Takes months from 1 to 12, while Date counts them from 0.
 */
const date = (year: number, month: number, day: number, hours = 0) => new Date(year, month - 1, day, hours)

beforeEach(() => changeLocaleMoment('en-US'))

test('a week starts on the first day of the language, and an unknown language changes nothing', () => {
  const wednesday = date(2026, 12, 16, 15)
  expect(startOfWeek(wednesday)).toEqual(date(2026, 12, 13))
  changeLocaleMoment('ru-RU')
  // Not in the table of locales, so Russian stays: the week begins on Monday the 14th, not on
  // Sunday the 13th.
  changeLocaleMoment('xx-XX')
  expect(startOfWeek(wednesday)).toEqual(date(2026, 12, 14))
  expect(startOfWeek(wednesday, -1)).toEqual(date(2026, 12, 7))
})

test('months move to a day that exists', () => {
  expect(monthAgo(date(2027, 3, 31, 10), -1)).toEqual(date(2027, 2, 28, 10))
  expect(endOfMonth(date(2028, 2, 5, 10))).toEqual(date(2028, 2, 29))
})

// The third case has December at both ends, but in different years, so both dates are written in
// full.
test.each([
  [[date(2026, 12, 17, 9), date(2026, 12, 17, 18)], '17 December 2026'],
  [[date(2026, 12, 1), date(2026, 12, 17)], '1 — 17 December 2026'],
  [[date(2025, 12, 1), date(2026, 12, 17)], '1 December 2025 — 17 December 2026'],
  [[undefined, date(2026, 12, 17)], '- — 17 December 2026'],
])('writes a range as people read it: %#', (range, text) => expect(formatDate(range)).toBe(text))

// Armenian drops the last letter of a month without a day beside it, and Romanian months stay
// small.
test.each([
  ['ru-RU', 'Ср. 13 мая 2026', 'май 2026', '13 мая 2026, 14:05'],
  ['hy-AM', 'Չրք. 13 մյս 2026', 'մայիս 2026', '13 մայիսի 2026, 14:05'],
  ['ka-GE', 'ოთხ. 13 მაი 2026', 'მაისი 2026', '13 მაისი 2026, 14:05'],
  ['ro-RO', 'Mie. 13 mai 2026', 'mai 2026', '13 mai 2026, 14:05'],
])('%s writes dates as its people do', (language, day, month, moment) => {
  changeLocaleMoment(language)
  const noon = '2026-05-13T12:00:00Z'
  expect([statisticDayFormat(noon), statisticFormMonthNumberFormat(noon)]).toEqual([day, month])
  expect(getTimeWithDay('2026-05-13T14:05', true)).toBe(moment)
})

test('the statistics read and write UTC, wherever the device is', () => {
  // 21:00 and 180 minutes more make midnight of the next day.
  expect(statisticDayAddUTCFormat('2026-05-01T21:00:00', 180)).toBe('2026-05-02T00:00:00.000Z')
  expect(statisticWeekFormat('2026-04-29T00:00:00Z', '2026-05-05T23:59:59Z')).toBe('29 Apr - 5 May')
  expect(statisticWeekFormat('2026-05-01', '2026-05-07')).toBe('1 - 7 May')
  expect(statisticFormWeekDayFormat(['2025-12-29', '2026-01-04'])).toBe('29 December 2025 — 04 January 2026')
})

test('the exchange gets the wall clock, and its own one is shown', () => {
  expect(statisticDayUTCFormat(date(2026, 5, 1))).toBe('2026-05-01T00:00:00.000Z')
  // Subtracting -180 minutes adds three hours: 21:30 becomes 00:30 on the 2nd.
  expect(getTimeWithDay(toDomainTime('2026-05-01T21:30:00', -180))).toBe('2 May 2026, 12:30 AM')
})

// The two differ at the edges. A wait of 3600 seconds already shows hours, a talk only above that;
// at 86400 the wait's remainder of the day is 0, so it falls back to 1440 minutes.
test.each([
  [5, '0:05', '00:05'],
  [65, '01:05', '01:05'],
  [3_600, '01:00:00', '60:00'],
  [5_400, '01:30:00', '1:30:00'],
  [86_400, '1440:00', '24:00:00'],
  [90_000, '25:00:00', '25:00:00'],
  [-65, '-01:05', '-01:05'],
])('%d seconds of waiting and of talking', (seconds, waiting, talking) => {
  expect(formatWait(seconds)).toBe(waiting)
  expect(statisticSecondsToMin(seconds)).toBe(talking)
})

test('counts days with both ends, over a change of the clocks as well', () => {
  // Friday evening to Monday morning is under three days, yet touches four dates, two of them at
  // the weekend.
  expect(daysInfoBettweenDates(date(2026, 12, 18, 20), date(2026, 12, 21, 8))).toEqual({
    all: 4,
    working: 2,
    weekends: 2,
  })
  expect(daysInfoBettweenDates(date(2026, 12, 21), date(2026, 12, 18)).all).toBe(0)
  // The last millisecond is rounded up to midnight, and an hour lost in March does not cost a day.
  expect(daysBettweenDates(date(2026, 3, 1), endOfDay(date(2026, 3, 31)))).toBe(31)
})

test('later today is no future day', () => {
  expect(futureDay(endOfDay().toISOString())).toBe(false)
  expect(futureDay(endOfDay(undefined, 1).toISOString())).toBe(true)
})

test('a schedule can start at midnight; a day off shows usual hours', () => {
  const hours = (day: unknown) => [getBeginDate(day).getHours(), getEndDate(day).getHours()]
  // A start of 0 is a real value, so only a missing one may fall back to 09:00.
  expect(hours([0, 18 * 3_600])).toEqual([0, 18])
  expect(hours('off')).toEqual([9, 18])
})

test('a title begins with a capital, where the script has any for that', () => {
  expect(['today', 'დღეს', ''].map(capitaliseFirstLetter)).toEqual(['Today', 'დღეს', ''])
})

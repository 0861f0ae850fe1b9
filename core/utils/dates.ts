import dayjs, { type Dayjs } from 'dayjs'
import localizedFormat from 'dayjs/plugin/localizedFormat'
import utc from 'dayjs/plugin/utc'
import './dateLocales'

dayjs.extend(utc)
dayjs.extend(localizedFormat)

/** Anything that names a moment. A text without a time zone is read as the device's time, or as UTC where a helper says so. */
export type DateValue = Date | Dayjs | string | number

/** In seconds. */
const HOUR = 3_600
const DAY = 24 * HOUR

const locales: Readonly<Record<string, string>> = {
  'ru-RU': 'ru',
  'en-US': 'en',
  'hy-AM': 'hy-am',
  'az-AZ': 'az',
  'ka-GE': 'ka',
  'pl-PL': 'pl',
  'ro-RO': 'ro',
  'kk-KZ': 'kk',
}

/** Month names, the first day of the week and the clock follow the app's language from here on. */
export function changeLocaleMoment(language: string) {
  const locale = locales[language]
  if (locale) dayjs.locale(locale)
}

// The company's clock

/** Minutes from it to UTC. The device's own clock stands in until somebody has signed in. */
let companyOffset: number | undefined

export const followCompanyClock = (tzo: number | undefined) => void (companyOffset = tzo)

/**
 * What the company's clocks show now, as if it were the device's time. Its calls are listed by its own days, so whoever
 * is far away has to be asked for its today, too: by his own date he would miss the newest ones.
 */
export const companyNow = (): Date =>
  companyOffset === undefined
    ? new Date()
    : dayjs(toDomainTime(Date.now(), companyOffset).format('YYYY-MM-DDTHH:mm:ss.SSS')).toDate()

// Bounds: each answers a new date. Without one they begin with the company's now

export const startOfDay = (date: DateValue = companyNow(), offsetDays = 0): Date =>
  dayjs(date).startOf('day').add(offsetDays, 'day').toDate()

export const endOfDay = (date: DateValue = companyNow(), offsetDays = 0): Date =>
  dayjs(date).endOf('day').add(offsetDays, 'day').toDate()

export const startHoursAndMins = (date?: DateValue): Date => startOfDay(date)

export const endHoursAndMins = (date?: DateValue): Date => endOfDay(date)

export const startOfWeek = (date: DateValue = companyNow(), offsetWeeks = 0): Date =>
  dayjs(date)
    .add(offsetWeeks * 7, 'day')
    .startOf('week')
    .toDate()

export const endOfWeek = (date: DateValue = companyNow(), offsetWeeks = 0): Date =>
  dayjs(date)
    .add(offsetWeeks * 7, 'day')
    .endOf('week')
    .toDate()

export const startOfMonth = (date: DateValue = companyNow()): Date => dayjs(date).startOf('month').toDate()

/** The month's last day at 00:00: callers that need its end add `endOfDay`. */
export const endOfMonth = (date: DateValue = companyNow()): Date => dayjs(date).endOf('month').startOf('day').toDate()

/** Moves by whole months; a day that the month lacks becomes its last one. */
export const monthAgo = (date: DateValue = companyNow(), months = 0): Date => dayjs(date).add(months, 'month').toDate()

/** Moves by minutes, for instance from the domain's clock to UTC. */
export const setTzoDate = (date: DateValue, minutes = 0): Date => dayjs(date).add(minutes, 'minute').toDate()

/** The domain's wall clock at a moment that the exchange gives in UTC. `tzo` is -180 for a domain at UTC+3. */
export const toDomainTime = (date: DateValue, tzo = 0): Dayjs => dayjs.utc(date).subtract(tzo, 'minute')

/** Today at a number of seconds after midnight. */
function todayAt(seconds: number): Date {
  const date = new Date()
  date.setHours(0, 0, seconds, 0)
  return date
}

/** When a day of a schedule begins: `[start, end]` in seconds after midnight; 09:00 for a day off. */
export const getBeginDate = (day: unknown): Date => todayAt(Array.isArray(day) ? (day[0] ?? 9 * HOUR) : 9 * HOUR)

/** When it ends; 18:00 for a day off. */
export const getEndDate = (day: unknown): Date => todayAt(Array.isArray(day) ? (day[1] ?? 18 * HOUR) : 18 * HOUR)

// Differences

export const millisecondsBetweenDates = (from: DateValue, to: DateValue): number => dayjs(to).diff(from)

export const secondsBetweenDates = (from: DateValue, to: DateValue): number => dayjs(to).diff(from, 'second')

/** Whole days from one moment to another that lies a unit further, so that 00:00 to 23:59:59.999 makes a day. */
export const daysBettweenDates = (from: DateValue, to: DateValue, unit: 'ms' | 's' = 'ms'): number =>
  dayjs(to).add(1, unit).diff(from, 'day')

/** Counts the calendar days of a range, both ends included. */
export function daysInfoBettweenDates(from: unknown, to: unknown) {
  const days = { all: 0, working: 0, weekends: 0 }
  if (!(from instanceof Date) || !(to instanceof Date)) return days

  const last = dayjs(to)
  for (let day = dayjs(from).startOf('day'); !day.isAfter(last); day = day.add(1, 'day')) {
    const isWeekend = day.day() === 0 || day.day() === 6
    days.all += 1
    days[isWeekend ? 'weekends' : 'working'] += 1
  }
  return days
}

export const getDaysPassed = (date: DateValue): number => Math.ceil(Math.abs(dayjs().diff(date)) / (DAY * 1_000))

/** True for a moment (UTC) that falls on a later day than today. */
export const futureDay = (date: DateValue): boolean => dayjs.utc(date).local().isAfter(dayjs(), 'day')

/** The name says the opposite: true for a date within the last `days` days. */
export const dateOlderThanNDays = (date: DateValue, days: number): boolean =>
  dayjs(date).isAfter(dayjs().subtract(days, 'day'))

/** The midnights of the days that the dates fall on, each once. */
export const filterOneInDay = (dates: DateValue[]): number[] => [
  ...new Set(dates.map(date => startOfDay(date).getTime())),
]

export const filterTwoWeeks = <Value extends DateValue>(dates: Value[] = []): Value[] =>
  dates.filter(date => dateOlderThanNDays(date, 14))

// Texts for people

/** Georgian stays as it is: its capitals are for whole words only. */
export const capitaliseFirstLetter = (text: string): string =>
  text.replace(/^[^\u10d0-\u10ff]/, letter => letter.toUpperCase())

export const getTime = (date: DateValue): string => dayjs(date).format('LT')

export const getTimeWithDay = (date: DateValue, longMonth = false): string =>
  dayjs(date).format(longMonth ? 'D MMMM YYYY, LT' : 'D MMM YYYY, LT')

const FULL_DATE = 'D MMMM YYYY'

/** A range in words: one day, "1 — 17 December 2026", or both dates in full. */
export function formatDate([from, to]: readonly (DateValue | null | undefined)[]): string {
  const start = from ? dayjs(from) : undefined
  const end = to ? dayjs(to) : undefined
  if (start && end?.isSame(start, 'day')) return end.format(FULL_DATE)
  if (start && end?.isSame(start, 'month')) return `${start.date()} — ${end.format(FULL_DATE)}`
  return `${start?.format(FULL_DATE) ?? '-'} — ${end?.format(FULL_DATE) ?? '-'}`
}

export const tarifDateFormat = (date: DateValue): string => dayjs(date).format('DD.MM.YYYY')

export const statisticMonthTableFormat = (date: DateValue): string => dayjs(date).format(FULL_DATE)

// Texts of the statistics, whose dates are read and written as UTC

const formatUtc = (date: DateValue, pattern: string) => dayjs.utc(date).format(pattern)

export const statisticDayFormat = (date: DateValue): string => capitaliseFirstLetter(formatUtc(date, 'ddd. D MMM YYYY'))

export const statisticMonthFormat = (date: DateValue): string => capitaliseFirstLetter(formatUtc(date, 'MMMM YYYY '))

export const statisticDayOfWeekFormat = (date: DateValue): string => formatUtc(date, 'ddd')

export const statisticFormDayOfWeekFormat = (date: DateValue): string => formatUtc(date, 'dddd, DD MMMM YYYY')

export const statisticWeekDayFormat = (date: DateValue): string => formatUtc(date, 'DD MMMM')

export const statisticShortMonthFormat = (date: DateValue): string => formatUtc(date, 'MMM')

export const statisticFormMonthNumberFormat = (date: DateValue): string => formatUtc(date, 'MMMM YYYY')

export function statisticWeekFormat(from: DateValue, to: DateValue): string {
  const sameMonth = formatUtc(from, 'MMM') === formatUtc(to, 'MMM')
  return `${formatUtc(from, sameMonth ? 'D' : 'D MMM')} - ${formatUtc(to, 'D MMM')}`
}

export function statisticFormWeekDayFormat([from, to]: readonly [DateValue, DateValue]): string {
  const month = formatUtc(from, 'MMMM') === formatUtc(to, 'MMMM') ? '' : ' MMMM'
  const year = formatUtc(from, 'YYYY') === formatUtc(to, 'YYYY') ? '' : ' YYYY'
  return `${formatUtc(from, `DD${month}${year}`)} — ${formatUtc(to, 'DD MMMM YYYY')}`
}

export const universalDayAddUTCFormat = (date: DateValue | undefined, minutes: number, pattern: string): string =>
  dayjs.utc(date).add(minutes, 'minute').format(pattern)

// Texts for the exchange

const WIRE_FORMAT = 'YYYY-MM-DDTHH:mm:ss.000[Z]'

/**
 * The device's wall clock with a "Z" behind it. Callers have moved the date by the domain's offset already, but for the
 * statistics of numbers: the exchange wants their bounds as they are.
 */
export const statisticDayUTCFormat = (date: DateValue): string => dayjs(date).format(WIRE_FORMAT)

export const statisticDayAddUTCFormat = (date: DateValue | undefined, minutes: number): string =>
  universalDayAddUTCFormat(date, minutes, WIRE_FORMAT)

// Durations in seconds

const two = (value: number) => String(value).padStart(2, '0')

function splitDuration(duration: number) {
  const total = Math.abs(Math.trunc(duration))
  return {
    sign: duration < 0 ? '-' : '',
    total,
    hours: Math.floor(total / HOUR),
    minutes: Math.floor(total / 60),
    minutesOfHour: two(Math.floor(total / 60) % 60),
    seconds: two(total % 60),
  }
}

/** How long a caller waited: "0:05", "01:05", "01:02:03". */
export function formatWait(duration: number): string {
  const { sign, total, hours, minutes, minutesOfHour, seconds } = splitDuration(duration)
  if (total % DAY >= HOUR) return `${sign}${two(hours)}:${minutesOfHour}:${seconds}`
  return `${sign}${total % HOUR >= 60 ? two(minutes) : minutes}:${seconds}`
}

/** A talk time: "00:59", "60:00", "1:30:00". */
export function statisticSecondsToMin(duration: number): string {
  const { sign, hours, minutes, minutesOfHour, seconds } = splitDuration(duration)
  return duration > HOUR ? `${hours}:${minutesOfHour}:${seconds}` : `${sign}${two(minutes)}:${seconds}`
}

/** A countdown: "01 : 30". */
export function formatSmsTimeout(duration: number): string {
  const { sign, minutes, seconds } = splitDuration(duration)
  return `${sign}${two(minutes)} : ${seconds}`
}

import type { Dayjs } from 'dayjs'
import 'dayjs/locale/az'
import armenian from 'dayjs/locale/hy-am'
import georgian from 'dayjs/locale/ka'
import 'dayjs/locale/kk'
import 'dayjs/locale/pl'
import romanian from 'dayjs/locale/ro'
import russian from 'dayjs/locale/ru'

// The languages of the app, mended where the library's dates are not written as people write them.

Object.assign(russian, { weekdaysShort: russian.weekdaysMin })
Object.assign(georgian.formats, { LT: 'HH:mm' })

const small = (names: string[] = []) => names.map(name => name.toLowerCase())
const { months, monthsShort, weekdays, weekdaysShort } = romanian
Object.assign(romanian, {
  months: small(months),
  monthsShort: small(monthsShort),
  weekdays: small(weekdays),
  weekdaysShort: small(weekdaysShort),
})

/** Beside a day the month stands in the genitive, which ends in a letter more. */
const ofMonths = armenian.months ?? []
Object.assign(armenian, {
  months: (date: Dayjs, pattern: string) => ofMonths[date.month()]?.slice(0, pattern.includes('D') ? undefined : -1),
})

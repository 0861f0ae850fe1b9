import { WORKING_TIME } from '@/core/config/constants'
import { byKey, exactly, flag, list, number, record, text, tuple, type Kind } from '@/core/exchange/kinds'
import type { HistoryCallType, HistoryPeriod, ViaSelection } from '@/core/filters/historyFilters'
import {
  selectDirectionKey,
  selectIntervalState,
  selectTypeState,
  STATISTIC_GRAPHIC_GISTO,
  STATISTIC_TYPE,
  type StatisticAggregation,
  type StatisticInterval,
} from '@/core/filters/statisticFilters'
import { keysOf } from '@/core/utils/collections'
import { LANGUAGE_INFO } from '@/texts/languages'
import type { AuthState } from './slices/auth'
import type { HistoryPageType, HistoryState } from './slices/history'
import { THEME_MODES, type DeviceContacts, type SettingsState } from './slices/settings'
import type { StatisticState } from './slices/statistic'

/** One for each field of a part of the state; null stands for nothing there. */
type KindsOf<State> = { [Field in keyof State]-?: Kind<NonNullable<State[Field]>> }

/** A word that another version of the app has saved may mean nothing to this one. */
const oneOf =
  <Word extends string>(...words: readonly Word[]): Kind<Word> =>
  value =>
    words.find(word => word === value) ?? null

const date: Kind<Date> = value => {
  const read = new Date(typeof value === 'string' ? value : NaN)
  return Number.isNaN(read.getTime()) ? null : read
}

const via: Kind<ViaSelection> = (value, mended) => {
  const read = record({}, { name: text, numbers: list(text), id: text, allLength: number, tnns: byKey(text) })
  const selection = read(value, mended)
  return selection && { ...selection, name: selection.name ?? null }
}

export const savedAuth = record({}, {
  account: text,
  url: text,
  password: text,
  authtoken: text,
  dvid: text,
  noSSO: flag,
} satisfies KindsOf<AuthState>)

export const savedSettings = record({}, {
  language: oneOf(...keysOf(LANGUAGE_INFO)),
  partner: text,
  pushEnabled: flag,
  contactSynchronizationEnabled: flag,
  workingTime: oneOf(...Object.values(WORKING_TIME)),
  dateActivityItems: list(number),
  dateEstimation: number,
  themeMode: oneOf(...THEME_MODES),
  newPage: number,
  hadQrLogin: flag,
} satisfies KindsOf<Omit<SettingsState, 'deviceContacts'>>)

export const savedContacts: Kind<DeviceContacts> = record({ contacts: list(tuple(text, text)), date: number }, {})

const calls = oneOf<HistoryCallType>('all', 'in', 'out', 'missed', 'noanswer', 'inner')
const time = record(
  {
    dateFrom: date,
    dateTo: date,
    period: oneOf<HistoryPeriod>(
      'today',
      'yesterday',
      'this_week',
      'last_week',
      'this_month',
      'last_month',
      'year',
      'custom',
    ),
  },
  {},
)
const searchHelper = record({}, { phone: text, formattedPhone: text })

export const savedHistory = record({}, {
  htype: calls,
  htime: time,
  via,
  searchQuery: text,
  searchHelper,
  disabledState: flag,
  emotion: flag,
  onlyFavorite: flag,

  internal_htype: calls,
  internal_htime: time,
  internal_via: via,
  internal_searchQuery: text,
  internal_searchHelper: searchHelper,
  internal_disabledState: flag,

  my_calls_htype: calls,
  my_calls_htime: time,
  my_calls_via: via,
  my_calls_searchQuery: text,
  my_calls_searchHelper: searchHelper,
  my_calls_disabledState: flag,
  my_calls_emotion: flag,
  my_calls_onlyFavorite: flag,

  historyType: oneOf<HistoryPageType>('EXTERNAL', 'INTERNAL', 'MY_CALLS'),
} satisfies KindsOf<HistoryState>)

const period = oneOf(...keysOf(selectIntervalState))
const bounds: Kind<[] | [Date, Date]> = (value, mended) => tuple(date, date)(value, mended) ?? []

export const savedStatistic = record({}, {
  statisticType: oneOf(...keysOf(STATISTIC_TYPE)),
  atype: oneOf<StatisticAggregation>('STATISTIC_ATYPE_DAY', 'STATISTIC_ATYPE_WEEEK', 'STATISTIC_ATYPE_MONTH'),
  interval: oneOf<StatisticInterval>(
    'STATISTIC_INTERVAL_THISWEEK',
    'STATISTIC_INTERVAL_LASTWEEK',
    'STATISTIC_INTERVAL_MONTH',
    'STATISTIC_INTERVAL_3MONTH',
    'STATISTIC_INTERVAL_YEAR',
  ),
  gtype: exactly(STATISTIC_GRAPHIC_GISTO),
  employeeInterval: record({ dateFrom: date, dateTo: date, period }, {}),
  employeeDirection: oneOf(...keysOf(selectDirectionKey)),
  employeeType: oneOf(...keysOf(selectTypeState)),
  phoneFilters: record({ period, interval: bounds, unique: flag }, { via }),
} satisfies KindsOf<StatisticState>)

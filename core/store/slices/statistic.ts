import { getFromToDateInterval } from '@/core/filters/periods'
import {
  STATISTIC_ATYPE_DAY,
  STATISTIC_EMPLOYEE_DIRECTION_ALL,
  STATISTIC_EMPLOYEE_QUANTITY,
  STATISTIC_EMPLOYEE_TODAY,
  STATISTIC_EMPLOYEE_WEEK,
  STATISTIC_GRAPHIC_GISTO,
  STATISTIC_INTERVAL_THISWEEK,
  STATISTIC_TYPE,
  type EmployeeDirection,
  type EmployeeInterval,
  type EmployeeMeasure,
  type PhoneFilters,
  type StatisticAggregation,
  type StatisticInterval,
  type StatisticType,
} from '@/core/filters/statisticFilters'
import {
  STATISTIC_SET_EMPLOYEE_DIRECTION,
  STATISTIC_SET_EMPLOYEE_INTERVAL,
  STATISTIC_SET_EMPLOYEE_TYPE,
  STATISTIC_SET_FILTER,
  STATISTIC_SET_PHONES_FILTERS,
  STATISTIC_STATISTIC_TYPE,
} from '../actionTypes'
import type { StoreAction } from '../actionRecords'

export interface StatisticState {
  /** The shown view, and the filter of each of the three. */
  statisticType: StatisticType
  atype: StatisticAggregation
  interval: StatisticInterval
  gtype: typeof STATISTIC_GRAPHIC_GISTO
  employeeInterval: EmployeeInterval
  employeeDirection: EmployeeDirection
  employeeType: EmployeeMeasure
  phoneFilters: PhoneFilters
}

export type StatisticAction =
  | { type: typeof STATISTIC_SET_FILTER; atype: StatisticAggregation; interval: StatisticInterval }
  | { type: typeof STATISTIC_STATISTIC_TYPE; statisticType: StatisticType }
  | { type: typeof STATISTIC_SET_EMPLOYEE_DIRECTION; employeeDirection: EmployeeDirection }
  | { type: typeof STATISTIC_SET_EMPLOYEE_TYPE; employeeType: EmployeeMeasure }
  | { type: typeof STATISTIC_SET_EMPLOYEE_INTERVAL; employeeInterval: EmployeeInterval }
  | { type: typeof STATISTIC_SET_PHONES_FILTERS; payload: PhoneFilters }

const getInitialState = (): StatisticState => ({
  statisticType: STATISTIC_TYPE.CALLS,
  atype: STATISTIC_ATYPE_DAY,
  interval: STATISTIC_INTERVAL_THISWEEK,
  gtype: STATISTIC_GRAPHIC_GISTO,
  employeeInterval: { ...getFromToDateInterval(STATISTIC_EMPLOYEE_WEEK), period: STATISTIC_EMPLOYEE_WEEK },
  employeeDirection: STATISTIC_EMPLOYEE_DIRECTION_ALL,
  employeeType: STATISTIC_EMPLOYEE_QUANTITY,
  phoneFilters: {
    period: STATISTIC_EMPLOYEE_TODAY,
    interval: [],
    unique: false,
    via: { name: null, numbers: [], allLength: 0 },
  },
})

export function statistic(state = getInitialState(), action: StoreAction): StatisticState {
  switch (action.type) {
    case STATISTIC_SET_FILTER:
      return { ...state, atype: action.atype, interval: action.interval }
    case STATISTIC_STATISTIC_TYPE:
      return { ...state, statisticType: action.statisticType }
    case STATISTIC_SET_EMPLOYEE_DIRECTION:
      return { ...state, employeeDirection: action.employeeDirection }
    case STATISTIC_SET_EMPLOYEE_TYPE:
      return { ...state, employeeType: action.employeeType }
    case STATISTIC_SET_EMPLOYEE_INTERVAL:
      return { ...state, employeeInterval: action.employeeInterval }
    case STATISTIC_SET_PHONES_FILTERS:
      return { ...state, phoneFilters: action.payload }
    default:
      return state
  }
}

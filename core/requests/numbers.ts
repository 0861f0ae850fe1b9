import { byTrue } from '@/core/session/done'
import { isDone, lists, type Command } from '@/core/session/types'

export interface TelnumSummary {
  tn: string
  ftn: string
  /** The name that the company gave the number. */
  tnn?: string
  /** Around the clock or by schedule; absent for a number that is switched off. */
  t?: 'a' | 's' | ''
  /** Set for a number of another operator. */
  l?: unknown
  /** A number linked to this one, plain and formatted. */
  abc?: string
  fabc?: string
}

export type RouteType = 'group' | 'account' | 'external' | 'duty' | 'ivr' | 'fax' | 'hangup' | 'auto'

/** Where calls go, and what the caller hears first. */
export interface TelnumRoute {
  type?: RouteType
  target?: string | null
  targetName?: string | null
  greeting?: string
  /** The greeting is an uploaded file. */
  custom?: boolean
  /** Id of the voice menu that is played. */
  name?: string
  ftarget?: string
}

export interface CustomRoute extends TelnumRoute {
  routeId: string
  routeName: string
  /** Set on a route that the app has edited. */
  routerIsCustom?: boolean
}

export type WeekDay = 'Mon' | 'Tue' | 'Wed' | 'Thu' | 'Fri' | 'Sat' | 'Sun'

/** Start and end in seconds after midnight. */
export type WorkingDay = 'holiday' | [start: number, end: number]

export interface TelnumSchedule extends Partial<Record<WeekDay, WorkingDay>> {
  /** Chosen for this number in place of the company's zone. */
  TimeZone?: string
  isTimeZoneHasBeenChanged?: boolean
}

/** How calls to one number are routed. The exchange takes the record back whole. */
export interface TelnumInfo extends Omit<TelnumRoute, 'type'> {
  tn: string
  ftn?: string
  tnn?: string
  disabled?: boolean
  type?: RouteType | 'scheduler'
  work?: TelnumRoute
  other?: TelnumRoute
  schedule?: TelnumSchedule
  customRoutes?: CustomRoute[]
  companyTimeZone?: string
  timeZones?: string[]
  /** Names of the zones by language ("ru", "en") and zone. */
  textTimeZones?: Record<string, Record<string, string>>
  isAddGroup?: boolean
  isAddIVR?: boolean
  tariff?: string
}

export interface IvrMenuItem {
  /** A digit, or "timeout" for a caller who presses nothing. */
  Button: string
  Action: 'group' | 'acc' | 'company_vm' | 'fax' | 'ivr'
  Data?: string
}

export interface IvrMenu {
  ID: string
  /** Menus that were made elsewhere may lack one. */
  Name?: string | null
  voice?: string
  Items?: IvrMenuItem[]
  custom?: boolean
  [other: string]: unknown
}

/** Voice menus by their ids. */
export type IvrMap = Record<string, IvrMenu>

export interface IvrsReply {
  ivrs?: IvrMap
  /** The model of every new menu. */
  ivrTemplate?: IvrMenu
  accounts?: { users?: { l: string; n: string }[] }
  groups?: { id: string; n: string }[]
}

export function getTelnums(): Command<{ telnums?: TelnumSummary[] }> {
  return { '': 'telnums', compact: true, [lists]: ['telnums'] }
}

/** No `telnum` when the number is not the company's. */
export function getTelnumInfo(tn: string): Command<{ telnum?: TelnumInfo }> {
  return { '': 'telnuminfo', compact: true, tn }
}

export function setTelnumInfo(telnum?: TelnumInfo): Command<unknown> {
  return { '': 'settelnuminfo', telnum, [isDone]: byTrue }
}

export function ivrs(): Command<IvrsReply> {
  return { '': 'ivrs' }
}

/** Stores the first menus and deletes the second. */
export function updateIvrs(updateIvrs?: IvrMap, removeIvrs?: IvrMap): Command<unknown> {
  return { '': 'setivr', updateIvrs, removeIvrs, [isDone]: byTrue }
}

import { byTrue } from '@/core/exchange/done'
import {
  anything,
  byKey,
  either,
  extra,
  flag,
  list,
  maybe,
  number,
  or,
  readOnly,
  record,
  text,
  word,
  wordsByLanguage,
  type Kind,
  type Of,
} from '@/core/exchange/kinds'
import { isDone, reply, type Command } from '@/core/exchange/types'
import { isMenuOf } from './menuIds'

const summary = record(
  { tn: text },
  {
    /** As people read it. */
    ftn: text,
    /** The name that the company gave the number. */
    tnn: text,
    /** Around the clock or by schedule; absent for a number that is switched off. */
    t: word<'a' | 's' | ''>(),
    /** Set for a number of another operator. */
    l: anything,
    /** A number linked to this one, plain and formatted. */
    abc: text,
    fabc: text,
  },
)
export type TelnumSummary = Of<typeof summary>

export type RouteType = 'group' | 'account' | 'external' | 'duty' | 'ivr' | 'fax' | 'hangup' | 'auto'

/** The app writes null, too: nobody is chosen. */
const target: Kind<string | null> = text

const route = {
  target,
  targetName: target,
  greeting: text,
  /** The greeting is an uploaded file. */
  custom: flag,
  /** Id of the voice menu that is played. */
  name: text,
  ftarget: text,
}

/** Where calls go, and what the caller hears first. */
const telnumRoute = record({}, { type: word<RouteType>(), ...route })
export type TelnumRoute = Of<typeof telnumRoute>

const customRoute = record(
  { routeId: text, routeName: or(text, '') },
  {
    type: word<RouteType>(),
    ...route,
    /** Set on a route that the app has edited. */
    routerIsCustom: flag,
  },
)
export type CustomRoute = Of<typeof customRoute>

export type WeekDay = 'Mon' | 'Tue' | 'Wed' | 'Thu' | 'Fri' | 'Sat' | 'Sun'

/** Start and end in seconds after midnight; of some days only one is known. Or a word for a day without any. */
const workingDay = either(list(or(number, undefined)), word<'holiday'>())
export type WorkingDay = Of<typeof workingDay>

const schedule = record(
  {},
  {
    Mon: workingDay,
    Tue: workingDay,
    Wed: workingDay,
    Thu: workingDay,
    Fri: workingDay,
    Sat: workingDay,
    Sun: workingDay,
    /** Chosen for this number in place of the company's zone. */
    TimeZone: text,
    isTimeZoneHasBeenChanged: flag,
  },
)
export type TelnumSchedule = Of<typeof schedule>

/** How calls to one number are routed. The exchange takes the record back whole. */
const telnum = record(
  { tn: text },
  {
    ftn: text,
    tnn: text,
    disabled: flag,
    type: word<RouteType | 'scheduler'>(),
    ...route,
    work: telnumRoute,
    other: telnumRoute,
    schedule,
    customRoutes: list(customRoute),
    companyTimeZone: text,
    timeZones: extra(list(text)),
    /** Names of the zones by language ("ru", "en") and zone. */
    textTimeZones: extra(wordsByLanguage),
    isAddGroup: flag,
    isAddIVR: flag,
    tariff: text,
  },
)
export type TelnumInfo = Of<typeof telnum>

/** A text for every action that this app knows. Whatever others have there must not keep anybody from editing menus. */
const data = either(text, anything) as Kind<string>

const menuItem = record(
  {
    /** A digit, or "timeout" for a caller who presses nothing. */
    Button: text,
  },
  { Action: word<'group' | 'acc' | 'company_vm' | 'fax' | 'ivr'>(), Data: data },
)
export type IvrMenuItem = Of<typeof menuItem>

/** Menus that were made elsewhere may lack a name. */
const menu = record({}, { ID: text, Name: text, voice: text, Items: list(menuItem), custom: anything })
export type IvrMenu = Of<typeof menu>

/** Voice menus by their ids. */
export type IvrMap = Record<string, IvrMenu>

/** For somebody who edits the menus of this number. */
const company = (tn: string) =>
  record(
    {},
    {
      ivrs: byKey(menu, isMenuOf(tn)),
      /** The model of every new menu. */
      ivrTemplate: extra(menu),
      accounts: extra(record({}, { users: list(record({ l: text }, { n: text })) })),
      groups: extra(list(record({ id: text }, { n: text }))),
    },
  )
export type IvrsReply = Of<ReturnType<typeof company>>

export const getTelnums = () =>
  ({
    '': 'telnums',
    compact: true,
    [reply]: record({ telnums: readOnly(list(summary)) }, {}),
  }) satisfies Command

/** No `telnum` when the number is not the company's. */
export const getTelnumInfo = (tn: string) =>
  ({
    '': 'telnuminfo',
    compact: true,
    tn,
    [reply]: record({ telnum: maybe(telnum) }, {}),
  }) satisfies Command

/** Truthy `telnum`: the company has this number. */
export const findTelnum = (tn: string) =>
  ({
    '': 'telnuminfo',
    compact: true,
    tn,
    [reply]: record({}, { telnum: anything }),
  }) satisfies Command

export function setTelnumInfo(telnum?: TelnumInfo): Command<unknown> {
  return { '': 'settelnuminfo', telnum, [isDone]: byTrue }
}

/** The voice menus of the company, of which those of one number are edited, and whom they can lead to. */
export const ivrs = (tn: string) => ({ '': 'ivrs', [reply]: company(tn) }) satisfies Command

/** Stores the first menus and deletes the second. */
export function updateIvrs(updateIvrs?: IvrMap, removeIvrs?: IvrMap): Command<unknown> {
  return { '': 'setivr', updateIvrs, removeIvrs, [isDone]: byTrue }
}

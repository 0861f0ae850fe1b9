import type { Department } from './departments'
import type { Sound } from './media'
import type { Person } from './people'

export const routeTypes = ['group', 'account', 'external', 'duty', 'ivr', 'fax', 'hangup', 'auto'] as const

/** Where calls go and what the caller hears first, in the exchange's own words. */
export interface Route {
  type?: string | undefined
  /** A department, a login, an outside number, "ivr" for a menu or "ivr_rest" for the answering machine. */
  target?: string | null | undefined
  targetName?: string | null | undefined
  greeting?: string | undefined
  /** The greeting is one of the company's own sounds. */
  custom?: boolean | undefined
  /** Id of the menu that is played. */
  name?: string | undefined
}

/** All that decides over the calls to one number. Fields that nobody here knows are kept as well. */
export interface Routing extends Route {
  disabled?: boolean | undefined
  work?: Route | undefined
  other?: Route | undefined
  schedule?: Record<string, unknown> | undefined
  customRoutes?: (Route & { routeId: string; routeName: string })[] | undefined
}

/** The routes in force: fields of the other mode may stand beside them. */
export function routesOf(routing: Routing): Route[] {
  if (routing.type !== 'scheduler') return [routing]
  return [routing.work, routing.other, ...(routing.customRoutes ?? [])].filter(route => route !== undefined)
}

/** What the first routes of a company lead to. */
export interface Targets {
  departments: Department[]
  people: Person[]
  sounds: Sound[]
}

const weekdays = { Mon: [32400, 64800], Tue: [32400, 64800], Wed: [32400, 64800], Thu: [32400, 64800] }
const schedule = { ...weekdays, Fri: [32400, 61200], Sat: 'holiday', Sun: 'holiday' }
const hangup = { type: 'hangup', greeting: 'greeting_offtime', custom: false }

/** One of every kind, in turn. */
const makers: ((number: string, to: ReturnType<typeof makeRoutes>) => Routing)[] = [
  (_number, to) => ({ ...to.department, recordCalls: true }),
  number => menu(`ivr_${number}`),
  (number, to) => ({ type: 'scheduler', work: to.department, other: answeringMachine(number), schedule }),
  (number, to) => ({
    type: 'scheduler',
    work: { ...to.person, greeting: to.sound, custom: true },
    other: { type: 'external', target: '79005550199', greeting: 'greeting_duty', custom: false, priority: 2 },
    schedule: { ...schedule, TimeZone: 'Asia/Yekaterinburg', isTimeZoneHasBeenChanged: true },
    customRoutes: [
      { routeId: 'r17', routeName: 'Праздники', ...hangup },
      { routeId: 'r18', routeName: 'Weekend', ...menu(`ivr_${number}_r18`) },
    ],
  }),
  () => ({ disabled: true }),
  (_number, to) => ({ ...to.person, greeting: undefined, custom: false }),
  number => ({ type: 'scheduler', work: menu(`ivr_${number}`), other: menu(`ivr_other_${number}`), schedule }),
  () => ({ type: 'fax', target: 'fax', greeting: 'greeting_std', custom: false }),
  (_number, to) => ({ type: 'scheduler', work: to.department, other: hangup, schedule }),
  (_number, to) => ({
    type: 'scheduler',
    work: to.person,
    other: { ...to.department, greeting: 'greeting_duty' },
    schedule: { ...schedule, Sat: [36000, 50400], Sun: [72000, 21600] },
  }),
  () => hangup,
  (number, to) => ({
    ...to.department,
    disabled: true,
    type: 'scheduler',
    work: to.person,
    other: menu(`ivr_other_${number}`),
    schedule,
  }),
]

export function makeRouting(number: string, index: number, targets: Targets): Routing {
  const routing = makers[index % makers.length]?.(number, makeRoutes(index, targets))
  return structuredClone(routing ?? {})
}

function makeRoutes(index: number, { departments, people, sounds }: Targets) {
  const department = departments[index % departments.length]
  const person = people[(index * 2) % people.length]
  const greeting = { greeting: 'greeting_std', custom: false }
  return {
    department: { type: 'group', target: department?.id, targetName: department?.name, ...greeting },
    person: { type: 'account', target: person?.login, targetName: person?.name, ...greeting },
    sound: sounds[index % sounds.length]?.storageName,
  }
}

function menu(name: string): Route {
  return { type: 'ivr', target: 'ivr', name, greeting: 'greeting_ivr', custom: false }
}

function answeringMachine(number: string): Route {
  return { type: 'ivr', target: 'ivr_rest', name: `ivr_rest_${number}`, greeting: 'greeting_voicemail', custom: false }
}

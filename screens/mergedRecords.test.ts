import fc from 'fast-check'
import { mergeBlackList, readBlackList, type BlackList } from '@/core/company/changeBlackList'
import { isStandardGreeting } from '@/core/company/greetings'
import { mergeVersions, type Merge } from '@/core/form/merge'
import type { CustomRoute, IvrMap, TelnumInfo, TelnumRoute, WeekDay, WorkingDay } from '@/core/requests/numbers'
import {
  toFields as toGroupFields,
  toValues as toGroupValues,
  type FieldsToSend,
} from './departments/editor/groupValues'
import { mergeGroup } from './departments/editor/mergeGroup'
import { mergeEmployee, toValues as toEmployeeValues, type EmployeeValues } from './employees/editor/employeeValues'
import type { NumberList } from './history/filter/numberLists'
import { mergeNumberList } from './history/filter/saveList'
import { setTime } from './numbers/hours/schedule'
import { bringTo, findState, type Mode } from './numbers/routing/convertRouting'
import { mergeChanges, mergeMenus } from './numbers/routing/mergeChanges'
import { findStandardGreeting, leadTo, takeGreeting, type Destination } from './numbers/routing/routes'
import { mergeChoices, type Choice } from './options/device/subscriptions'
import { findKey, removeKey, setKey } from './shared/ivr/changeMenus'

/** One thing that a user can decide in an editor: where it stands in the form, and what it can become. */
interface Decision<Form> {
  read: (form: Form) => unknown
  write: (form: Form, value: never) => Form
  values: readonly unknown[]
}

interface MergedRecord<Form> {
  merge: Merge<Form>
  /** As the editor has opened it. */
  opened: Form
  decisions: Record<string, Decision<Form>>
}

const describeRecord = <Form>(name: string, { merge, opened, decisions }: MergedRecord<Form>) =>
  [
    name,
    () => {
      const someValues = fc.record(
        Object.fromEntries(Object.entries(decisions).map(([key, { values }]) => [key, fc.constantFrom(...values)])),
        { requiredKeys: [] },
      )
      const edit = (form: Form, chosen: Record<string, unknown>) =>
        Object.entries(chosen).reduce((now, [key, value]) => decisions[key]!.write(now, value as never), form)
      /** Somebody else saves, and then the user, who may get no answer. */
      const save = fc.record({ his: someValues, mine: someValues, isDone: fc.boolean() })

      fc.assert(
        fc.property(fc.array(save, { minLength: 1, maxLength: 4 }), saves => {
          const versions = [opened]
          let held = opened
          for (const [index, { his, mine, isDone }] of saves.entries()) {
            const isLast = index === saves.length - 1
            const other = edit(held, his)
            versions.push(edit(opened, mine))
            const merged = mergeVersions(merge, versions, other)
            held = isDone || isLast ? merged : other
            for (const [key, { read }] of Object.entries(decisions)) {
              const isMine = versions.some(version => JSON.stringify(read(version)) !== JSON.stringify(read(opened)))
              expect([key, read(merged)]).toEqual([key, read(isMine ? versions.at(-1)! : other)])
            }
          }
          expect(merge(opened, opened, held)).toEqual(held)
        }),
        { numRuns: 300 },
      )
    },
  ] as const

/** A field that is one decision. */
const field = <Form extends object>(key: keyof Form, ...values: unknown[]): Decision<Form> => ({
  read: form => form[key],
  write: (form, value) => ({ ...form, [key]: value }),
  values,
})

/** Whether something belongs to a list of the form. */
const member = <Form extends object, Entry>(key: keyof Form, entry: Entry, keyOf: (entry: Entry) => unknown) => {
  const listOf = (form: Form) => form[key] as Entry[]
  const isEntry = (other: Entry) => keyOf(other) === keyOf(entry)
  return {
    read: (form: Form) => listOf(form).some(isEntry),
    write(form: Form, isIn: boolean) {
      if (listOf(form).some(isEntry) === isIn) return form
      const others = listOf(form).filter(other => !isEntry(other))
      return { ...form, [key]: isIn ? [...others, entry] : others }
    },
    values: [true, false],
  } satisfies Decision<Form>
}

/** The reason why a number is barred; without one it isn't. */
const reason = (number: string, ...values: (string | undefined)[]): Decision<BlackList> => ({
  read: ({ telnums }) => telnums[number],
  write({ settings, telnums: { [number]: _old, ...others } }, value?: string) {
    return { settings, telnums: value === undefined ? others : { ...others, [number]: value } }
  },
  values,
})
/** Fields that are one decision together. */
const fields = <Form extends object>(...values: Record<string, unknown>[]): Decision<Form> => ({
  read: form => Object.keys(values[0]!).map(key => form[key as keyof Form]),
  write: (form, value: object) => ({ ...form, ...value }),
  values,
})

/** A decision about a record that is a field of the form. */
const inside = <Form extends object, Key extends keyof Form>(
  key: Key,
  { read, write, values }: Decision<Form[Key]>,
): Decision<Form> => ({
  read: form => read(form[key]),
  write: (form, value) => ({ ...form, [key]: write(form[key], value) }),
  values,
})

/** Two of those who take calls, and which phone rings first. */
const order = (...two: [string, string]): Decision<FieldsToSend> => ({
  read: ({ cm }) => cm.filter(login => two.includes(login)),
  write(form, wanted: string[]) {
    const [first, second] = wanted
    return { ...form, cm: form.cm.map(login => (login === two[0] ? first! : login === two[1] ? second! : login)) }
  },
  values: [two, two.toReversed()],
})

const group = toGroupFields(
  toGroupValues({
    id: 'dep1',
    n: 'Sales',
    ext: '900',
    tm: 60,
    vm: 'busy.wav',
    vmn: 'Busy',
    adv: { st: true, media: 'wait.wav', median: 'Wait' },
    m: ['silent', 'first', 'second', 'third'].map(id => ({ id })),
    cm: ['first', 'second', 'third'].map(id => ({ id })),
  }),
)

const employee = toEmployeeValues({
  l: 'kim',
  n: 'Kim',
  t: '79120000001',
  r: 'u',
  rr: { state: true, delay: '5' },
  sim: '79010000200',
  hasSipPass: true,
  userGroups: [{ id: 'dep1', RealName: 'Sales' }],
})

const toSales = { type: 'group', target: 'sales', greeting: 'greeting_std', custom: false } as const

/** A route of a number, and how it is put back. Around the clock the only one takes the place of that of the working time. */
function openRoute(
  info: TelnumInfo,
  place: 'work' | 'other' | 'gala',
): [TelnumRoute, (route: TelnumRoute) => TelnumInfo] {
  if (place === 'gala') {
    return [info.customRoutes?.[0] ?? {}, route => ({ ...info, customRoutes: [route as CustomRoute] })]
  }
  if (place === 'work' && findState(info).mode === 'group') {
    return [info as TelnumRoute, route => ({ ...info, ...route })]
  }
  return [info[place] ?? {}, route => ({ ...info, [place]: route })]
}

/** The two decisions of a route. Which of the standard greetings callers hear follows from the target. */
function routeDecisions(place: 'work' | 'other' | 'gala'): Record<string, Decision<TelnumInfo>> {
  const kind = place === 'work' ? 'work' : 'other'
  return {
    [`where calls go: ${place}`]: {
      read: info => [openRoute(info, place)[0].type, openRoute(info, place)[0].target],
      write(info, to: Destination) {
        const [route, put] = openRoute(info, place)
        return put(leadTo(route, kind, to))
      },
      values: [
        { type: 'group', target: 'sales', targetName: 'Sales' }, // where calls go already, in the words of the app
        { type: 'account', target: 'anna' },
        { type: 'external', target: '79005550199' },
      ],
    },
    [`what callers hear: ${place}`]: {
      read(info) {
        const [route] = openRoute(info, place)
        return isStandardGreeting(route.greeting)
          ? route.greeting === findStandardGreeting(route, kind)
          : route.greeting
      },
      write(info, greeting: string | null) {
        const [route, put] = openRoute(info, place)
        return put(takeGreeting(route, kind, { greetingOn: greeting !== null, isCustomGreeting: !!greeting, greeting }))
      },
      // The message after hours can't do without a greeting, and the user may go back to it.
      values: ['own.wav', 'other.wav', '', ...(place === 'other' ? [] : [null])],
    },
  }
}

const dayDecision = (
  day: WeekDay,
  read: (value: WorkingDay) => unknown,
  write: (value: WorkingDay, next: never) => WorkingDay,
  ...values: unknown[]
): Decision<TelnumInfo> => ({
  read: ({ schedule }) => read(schedule?.[day] ?? []),
  write: (info, next) => ({ ...info, schedule: { ...info.schedule, [day]: write(info.schedule?.[day] ?? [], next) } }),
  values,
})

const keyDecision = (button: string): Decision<IvrMap> => ({
  read: menus => findKey(menus.root, button)?.Data,
  write: (menus, Data: string) =>
    Data ? setKey(menus, 'root', { Button: button, Action: 'acc', Data }) : removeKey(menus, 'root', button),
  values: ['', 'anna', 'boris'],
})

test.each([
  describeRecord<TelnumInfo>('a number', {
    merge: mergeChanges,
    opened: {
      tn: '7499',
      tnn: 'Office',
      type: 'scheduler',
      work: toSales,
      other: { type: 'hangup', greeting: 'greeting_offtime', custom: false },
      schedule: { Mon: [0, 60], Tue: [0, 60], Sat: 'holiday' },
      customRoutes: [{ ...toSales, routeId: 'gala', routeName: 'Gala', greeting: 'greeting_duty' }],
    },
    decisions: {
      mode: {
        read: info => findState(info).mode,
        write: (info, mode: Mode) => bringTo({ isOff: false, mode }, info),
        values: ['scheduler', 'group'],
      },
      'whether it is on': field('disabled', true),
      name: field('tnn', 'Office', 'Shop', 'Café'),
      ...routeDecisions('work'),
      ...routeDecisions('other'),
      ...routeDecisions('gala'),
      'the start of a day': dayDecision(
        'Mon',
        day => day[0],
        (day, next) => setTime(day as [0, 60], 0, next),
        0,
        1,
        2,
      ),
      'the end of a day': dayDecision(
        'Mon',
        day => day[1],
        (day, next) => setTime(day as [0, 60], 1, next),
        60,
        61,
        62,
      ),
      'a new day off': dayDecision('Tue', String, (_day, next) => next, [0, 60], 'holiday'),
      'a new working day': dayDecision('Sat', String, (_day, next) => next, 'holiday', [0, 60]),
      'time zone': {
        read: ({ schedule }) => schedule?.TimeZone,
        write: (info, TimeZone: string) => ({ ...info, schedule: { ...info.schedule, TimeZone } }),
        values: ['CET', 'WET'],
      },
    },
  }),
  describeRecord<IvrMap>('a voice menu', {
    merge: mergeMenus,
    opened: {
      root: {
        ID: 'root',
        Name: 'Office',
        voice: 'greeting_ivr',
        Items: [{ Button: '1', Action: 'acc', Data: 'anna' }],
      },
    },
    decisions: {
      name: inside('root', field('Name', 'Shop', 'Café')),
      message: inside('root', field('voice', 'a.wav', 'b.wav')),
      'an old key': keyDecision('1'),
      'a new key': keyDecision('5'),
    },
  }),
  describeRecord<NumberList>('a saved list of numbers', {
    merge: mergeNumberList,
    opened: { name: 'Shops', numbers: ['1', '2', '3'] },
    decisions: {
      name: field('name', 'Shops', 'Cafés'),
      'an old number': member('numbers', '2', String),
      'a new number': member('numbers', '4', String),
    },
  }),
  describeRecord<BlackList>('the black list', {
    merge: mergeBlackList,
    opened: readBlackList({ telnums: { '79001234567': 'Spam', '7900*': '' } }),
    decisions: {
      'callers without a number': {
        read: ({ settings }) => settings.blockAnonyms,
        write: (list, blockAnonyms: boolean) => ({ ...list, settings: { blockAnonyms } }),
        values: [true, false],
      },
      'an old number': reason('79001234567', undefined, 'Spam', 'Again'),
      'a new number': reason('79007654321', undefined, 'Rude', 'Silent'),
    },
  }),
  describeRecord<Choice>('subscriptions to missed calls', {
    merge: mergeChoices,
    opened: { groups: ['dep1', 'dep2'], telnums: ['1'] },
    decisions: {
      'an old department': member('groups', 'dep1', String),
      'a new department': member('groups', 'dep3', String),
      'an old number': member('telnums', '1', String),
      'a new number': member('telnums', '2', String),
    },
  }),
  describeRecord<FieldsToSend>('a department', {
    merge: mergeGroup,
    opened: group,
    decisions: {
      name: field('n', 'Sales', 'Shop'),
      number: field('ext', '900', '901'),
      distribution: field('co', 'ALL', 'EVENLY'),
      'ring time': field('cd', 15, 30),
      'time until a call counts as unanswered': field('tm', 60, 30),
      'where it goes then': field('tmd', undefined, '@dep2', 'user'),
      'message of the answering machine': fields(
        { vm: 'busy.wav', vmn: 'Busy' },
        { vm: 'new.wav', vmn: 'Busy' },
        { vm: null, vmn: null },
      ),
      'options for callers who wait': inside('adv', field('st', true, false)),
      'their place in the queue': inside('adv', field('queue', undefined, true)),
      'a callback': inside('adv', field('cb', undefined, true)),
      'what they hear': inside('adv', fields({ media: 'wait.wav', median: 'Wait' }, { media: null, median: null })),
      'what they hear of the callback': inside(
        'adv',
        fields({ cbmedia: null, cbmedian: null }, { cbmedia: 'back.wav', cbmedian: 'Back' }),
      ),
      'who rings first': order('first', 'second'),
      'an old member': member('m', 'silent', String),
      'a new member': member('m', 'new', String),
      'whether somebody takes calls': member('cm', 'third', String),
    },
  }),
  describeRecord<EmployeeValues>('an employee', {
    merge: mergeEmployee,
    opened: employee,
    decisions: {
      name: field('name', 'Kim', 'Kim Novak'),
      position: field('post', '', 'Manager'),
      role: field('law', 'u', 'h'),
      number: field('ext', '', '205'),
      'e-mail': field('email', '', 'kim@firm.example'),
      mobile: field('phone', '79120000001', ''),
      password: field('pass', employee.pass, 'entirely-new'),
      'password of the desk phone': field('sipPass', employee.sipPass, null),
      card: field('sim', employee.sim, ''),
      'an old department': member('groups', { key: 'dep1', value: 'Sales' }, ({ key }) => key),
      'a new department': member('groups', { key: 'dep2', value: 'Shop' }, ({ key }) => key),
      forwarding: inside('forwarding', field('state', true, false)),
      'only to the mobile': inside('forwarding', field('forward', false, true)),
      delay: inside('forwarding', field('delay', '5', null, '10')),
    },
  }),
])('two people change %s at once: nothing that either has decided is lost', (_name, tryMerges) => tryMerges())

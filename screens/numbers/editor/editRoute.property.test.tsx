/*
 * Walks through the route editor at random against the demo exchange and checks what the exchange
 * holds after saving. Each run resets the company, loads a number, renders its editor and, for a
 * scheduled route, the page of that route, then takes one to six steps. The steps press real rows
 * and answer the screens recorded by the fake navigator. Before saving, the company is changed
 * behind the user's back; afterwards findFaults names whatever would leave callers without an
 * answer. The runs share one exchange, one navigator and the variable routing, so they have to go
 * one after another.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import fc from 'fast-check'
import { useLayoutEffect } from 'react'
import { isStandardGreeting } from '@/core/company/greetings'
import { askPatiently } from '@/core/exchange/ask'
import type { Command, Sender, ServerReply } from '@/core/exchange/types'
import { isSame } from '@/core/form/merge'
import { signInToFake, withStore } from '@/core/loading/testing/fakeSession'
import { ivrs } from '@/core/requests/numbers'
import type { SceneProps } from '@/core/router'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { makeCompany } from '@/demo-pbx/company/company'
import type { Route, Routing as StoredRouting } from '@/demo-pbx/company/routing'
import { Exchange } from '@/demo-pbx/exchange'
import { PbxSession } from '@/demo-pbx/session'
import type { PickerProps } from '../../shared/pickers/types'
import { loadRouting, type LoadedRouting } from '../routing/loadRouting'
import { saveRouting } from '../routing/saveRouting'
import { useRouting, type Routing } from '../routing/useRouting'
import { AroundTheClock } from './AroundTheClock'
import { BySchedule } from './BySchedule'
import { PathEdit, type PathEditProps } from './PathEdit'

// Draws nothing, so the off-time message can't be changed by these walks.
jest.mock('../../shared/greeting/Greeting', () => ({ Greeting: () => null }))
jest.mock('@/core/playback/trackPlayerManager', () => ({ TrackPlayerManager: { clear() {}, pause() {} } }))

const exchange = new Exchange(makeCompany())
const { company } = exchange
const session = Object.assign(new PbxSession(exchange, 'localhost:8090'), { login: 'admin' })
/**
 * A round trip through JSON does what a wire would: it drops undefined fields and leaves both
 * sides without shared objects.
 */
const send = <Data,>(data: Data) => JSON.parse(JSON.stringify(data)) as Data
const sender: Sender = {
  sendRequest: (command, onReply) =>
    void exchange.answer(session, send(command)).then(reply => onReply(send(reply) as ServerReply)),
}
const ask = <Reply,>(command: Command<Reply>) => askPatiently(sender, command)
/**
 * A copy taken before the first run, because runs change the menus of the company.
 */
const firstMenus = send(company.menus)
const { departments } = company
/** Somebody else makes it while the user edits: now it is the first one. */
const newcomer = { ...departments[0]!, id: 'new' }
/** Older routes don't say that a greeting is a standard one. */
const makeOlder = (routing: StoredRouting) =>
  JSON.parse(
    JSON.stringify(routing, (key, value: unknown) => (key === 'custom' && !value ? undefined : value)),
  ) as StoredRouting
/** One of each kind, all of them switched on. */
const numbers = company.numbers
  .slice(0, 12)
  .map(number => ({ number, first: { ...makeOlder(number.routing), disabled: false } }))

interface ListProps {
  items: { key: string }[]
  selectedKey?: string
  onSelect: (key: string) => void
}
type GreetingReport = Parameters<SceneProps['greetingEdit']['onGreetingChange']>[0]

let navigator: ReturnType<typeof connectFakeNavigator>

/** Presses a row, if there is one, and answers what it has opened. */
async function open<Props>(testID: string): Promise<Props | undefined> {
  // A step may look for a row that the present kind doesn't have; then it does nothing.
  const [row] = screen.queryAllByTestId(testID)
  if (!row) return undefined
  // Emptied first, so that the last scene afterwards is one opened by this press.
  navigator.scenes = []
  fireEvent.press(row, { nativeEvent: { pageY: 0 } })
  // Gives delayed handlers and requests a second of fake time to finish.
  await act(() => jest.advanceTimersByTimeAsync(1_000))
  return navigator.scenes.at(-1)?.props as Props | undefined
}

/** Sometimes nobody is picked. */
function pickSomebody(picker: PickerProps | undefined, chance: number) {
  const { departments, people } = company
  const isGroup = navigator.scenes.at(-1)?.key === 'selectGroupPage'
  const entries = isGroup
    ? departments.map(({ id, name }) => [id, name])
    : people.map(({ login, name }) => [login, name])
  // The remainder runs from 0 to 6. With five entries, a chance of 12 gives 5, which is past the
  // end, so nobody is picked.
  const [key, name = ''] = entries[chance % 7] ?? []
  if (key) act(() => picker?.selectedMethod(key, name))
}

async function choose(row: string, chance: number) {
  const list = await open<ListProps>(row)
  // The selected item is left out, so each choice is a real change.
  const others = list?.items.filter(({ key }) => key !== list.selectedKey) ?? []
  // With three others, a chance of 17 takes the one at index 2. With none, the remainder is NaN
  // and no item is found.
  const item = others[chance % others.length]
  navigator.scenes = []
  if (item) act(() => list?.onSelect(item.key))
  const picker = navigator.scenes.at(-1)
  if (picker) pickSomebody(picker.props as PickerProps, chance)
}

/** As the greeting screen reports it: once when it opens, then after each change. */
async function greet(chance: number) {
  const props = await open<SceneProps['greetingEdit']>('route_greeting')
  if (!props) return
  const { greetingOn, greeting, isCustomSelected = false, hideRadio, onGreetingChange } = props
  // Built from the props the screen was opened with, as the screen's own first report would be.
  let report: GreetingReport = { greetingOn, greeting, isCustomGreeting: isCustomSelected }
  const changes: Partial<GreetingReport>[] = [
    { isCustomGreeting: true, greeting: 'own.wav' },
    { isCustomGreeting: false },
    hideRadio ? {} : { greetingOn: !greetingOn },
  ]
  // The empty change repeats the opening state, which GreetingRow must not take for a choice. Two
  // neighbouring changes follow: a chance of 4 goes to the standard greeting, then switches the
  // greeting on or off, or repeats itself where hideRadio is set.
  for (const change of [{}, changes[chance % 3], changes[(chance + 1) % 3]]) {
    report = { ...report, ...change }
    act(() => onGreetingChange(report))
  }
}

/**
 * The walk draws its steps from these keys, so a new entry takes part by itself.
 */
const steps = {
  kind: (chance: number) => choose('route_kind', chance),
  duty: (chance: number) => choose('route_duty', chance),
  target: async (chance: number) => pickSomebody(await open('route_target'), chance),
  greet,
}

/** What is wrong with a route that the exchange holds. */
function findFaults({ type, target, greeting, custom, name }: Route, menuId: string, tn: string) {
  const isMenu = type === 'ivr' && target === 'ivr'
  // An unknown menu becomes one without items, which is then reported as 'no menu'.
  const { voice, Items = [] } = company.menus[menuId] ?? {}
  const isThere = type === 'group' ? company.departments.some(({ id }) => id === target) : true
  // Each key is a fault in words and each value tells whether it applies. The names of those that
  // do are returned, so a failing run says what is wrong.
  return Object.entries({
    'a standard greeting is looked for among the files': custom && isStandardGreeting(greeting),
    'a file is looked for among the standard greetings': !custom && greeting && !isStandardGreeting(greeting),
    silence: (type === 'ivr' || type === 'hangup') && !greeting,
    nobody: !isThere,
    'no menu': isMenu && (name !== menuId || Items.length === 0),
    'a menu with another message': isMenu && voice !== greeting,
    'somebody whom the user has never seen': isMenu && Items.some(({ Data }) => Data === newcomer.id),
    'another machine': target === 'ivr_rest' && name !== `ivr_rest_${tn}`,
  }).flatMap(([fault, isTrue]) => (isTrue ? [fault] : []))
}

let routing: Routing
const hold = (newest: Routing) => void (routing = newest)

function Editor({ start, isAlways }: { start: LoadedRouting; isAlways: boolean }) {
  const held = useRouting(start)
  // Runs after every render, so the test reads the newest routing from outside the component.
  useLayoutEffect(() => hold(held))
  return isAlways ? <AroundTheClock routing={held} /> : <BySchedule routing={held} />
}

test('whatever is done with a route, its calls are answered', async () => {
  jest.useFakeTimers()
  const { ws } = signInToFake()
  store.dispatch({ type: LOGIN_SUCCESS, account: 'anna@company.example', ws, vue: true, srv: ['fax'] })
  const places = fc.constantFrom('always', 'work', 'other')
  // The number beside each step is from 0 to 99 and settles every choice within it, so a failing
  // walk can be repeated exactly.
  const walk = fc.array(fc.tuple(fc.constantFrom(...(Object.keys(steps) as (keyof typeof steps)[])), fc.nat(99)), {
    minLength: 1,
    maxLength: 6,
  })

  // Half of the choices give the menus a sound of the company that their routes don't mention.
  const messages = fc.constantFrom(undefined, 'menu.wav')

  await fc.assert(
    fc.asyncProperty(fc.constantFrom(...numbers), places, messages, walk, async (one, place, voice, walked) => {
      const { number, first } = one
      const tn = number.number
      const isAlways = place === 'always'
      // Undoes the previous run, which may have changed the menus and has put the newcomer among
      // the departments.
      Object.assign(company, { menus: send(firstMenus), departments })
      if (voice) Object.values(company.menus).forEach(menu => (menu.voice = voice)) // their routes don't say so
      number.routing = send(first)
      navigator = connectFakeNavigator()

      const loaded = await loadRouting(ask, tn)
      if (!loaded.ok) throw new Error('The number has not been loaded')
      const editor = render(<Editor start={loaded.data} isAlways={isAlways} />, { wrapper: withStore })
      act(() => routing.setMode(isAlways ? 'group' : 'scheduler'))
      // The row opens a scene, and its recorded props are what PathEdit is rendered with next,
      // callbacks included.
      const path = isAlways ? undefined : await open<PathEditProps>(`path_${place}`)
      const pathEditor = path && render(<PathEdit {...path} />, { wrapper: withStore })
      for (const [step, chance] of walked) await steps[step](chance)
      // Leaving is what hands the changed route over to the editor below.
      if (pathEditor) await open('back')
      pathEditor?.unmount()

      // From here on the first department is one the editor wasn't loaded with. A menu that is
      // filled with it while saving shows up in findFaults.
      company.departments = [newcomer, ...departments]
      const told = await ask(ivrs(tn))
      if (told.ok) act(() => routing.menus.take(told.data)) // as after a save that was refused
      const answer = await act(() => saveRouting(routing)(ask))
      editor.unmount()
      const routeOf = (routing: StoredRouting) => (isAlways ? routing : routing[place as 'work' | 'other'])
      const route = routeOf(number.routing)
      // A refused save and a route equal to its first state are not judged, since the demo data
      // may have faults of its own.
      if (!answer.ok || isSame(route, routeOf(first))) return
      expect(findFaults(route ?? {}, place === 'other' ? `ivr_other_${tn}` : `ivr_${tn}`, tn)).toEqual([])
      // Looks at the menus as they were at first, so a menu made during the walk isn't expected to
      // have the message.
      const hasOwnMessage = voice && route?.type === 'ivr' && firstMenus[route.name ?? '']
      const isChosen = walked.some(([step]) => step === 'greet')
      // Unless the user has opened the greeting, saving must carry the menu's own message into the
      // route.
      if (hasOwnMessage && !isChosen) expect(route.greeting).toBe(voice)
    }),
    { numRuns: 60 },
  )
}, 120_000)

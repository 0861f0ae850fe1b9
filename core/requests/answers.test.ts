import { sentEvents } from '@/core/analytics/sentEvents'
import { ask, asWhole } from '@/core/exchange/ask'
import { receive } from '@/core/exchange/receive'
import type { Command } from '@/core/exchange/types'
import { bendReply } from '@/demo-pbx/bendReply'
import { commands as known } from '@/demo-pbx/commands'
import { makeCompany } from '@/demo-pbx/company/company'
import { greetings } from '@/demo-pbx/company/greetings'
import { Exchange } from '@/demo-pbx/exchange'
import { PbxSession } from '@/demo-pbx/session'
import {
  addGroup,
  canAddNewGroup,
  deleteGroup,
  getGroupInfo,
  getGroups,
  getPhoneGroups,
  updateGroup,
} from './departments'
import {
  addUser,
  canAddUser,
  canDelete,
  deleteAccountProfile,
  getAccountProfile,
  getAccounts,
  getAvailableExtension,
  getAvatarToken,
  objectExists,
  updateAccountSettings,
} from './employees'
import { getChangesHistoryData, getHarvikTariffData, getTariffData } from './finance'
import {
  addNamedFilter,
  createOrUpdateNote,
  deleteNamedFilter,
  deleteNote,
  editNamedFilter,
  getBlackList,
  getCompanyTelnums,
  getNamedFilters,
  historyListRequest,
  isHistoryExist,
  setBlackList,
} from './history'
import { loginResult } from './loginResult'
import { getMediaList, getUploadToken, removeMedia } from './media'
import { getTelnumInfo, getTelnums, ivrs, setTelnumInfo, updateIvrs } from './numbers'
import { getMissedCalls, setMissedCalls, setPushSettings } from './push'
import { loginRequest, logoutRequest, resetPassword } from './session'
import {
  accessRightsRequest,
  domainStat,
  getCrms,
  getDomainInfo,
  getInfoMoreSettings,
  sendFeedback,
  type FeedbackData,
} from './settings'
import { getFreeSim, getSim, upDataSim } from './sims'
import { loadStatisticCalls, loadStatisticEmployee, loadStatisticPhones } from './statistics'

const HOST = 'localhost:8090'
const toJson = <Data>(data: Data) => JSON.parse(JSON.stringify(data)) as Data

const week = { dateFrom: new Date(Date.now() - 7 * 86_400_000), dateTo: new Date() }

/** Everything that the app asks; the partner is the one whose exchange knows the command. */
const questions: [Command, partner?: string][] = [
  [getGroups()],
  [getGroupInfo('dep1')],
  [getPhoneGroups()],
  [canAddNewGroup()],
  [getAccounts()],
  [getAccountProfile('user')],
  [getAvailableExtension()],
  [getAvatarToken()],
  [objectExists('user')],
  [canAddUser()],
  [canDelete('user')],
  [getTariffData()],
  [getChangesHistoryData()],
  [getHarvikTariffData(), 'harvik'],
  [historyListRequest({ start: week.dateFrom, end: week.dateTo, CallType: 'all', Limit: 20 })],
  [isHistoryExist()],
  [getNamedFilters()],
  [getCompanyTelnums()],
  [getBlackList()],
  [getMediaList({ type: 'messages' })],
  [getUploadToken()],
  [getTelnums()],
  [getTelnumInfo(makeCompany().numbers[0]!.number)],
  [ivrs(makeCompany().numbers[0]!.number)],
  [getMissedCalls()],
  [setPushSettings({ token: 'a', enabled: true })],
  [getDomainInfo()],
  [getInfoMoreSettings()],
  [domainStat()],
  [accessRightsRequest()],
  [getCrms()],
  [getSim(), 'duskvane'],
  [getFreeSim(), 'duskvane'],
  [loadStatisticCalls({ ...week, period: 'd' })],
  [loadStatisticEmployee(week)],
  [loadStatisticPhones(week)],
]

async function askDemo(command: Command, partner?: string): Promise<unknown> {
  const exchange = new Exchange(makeCompany(partner))
  const session = new PbxSession(exchange, HOST)
  session.login = 'admin'
  const { response } = (await exchange.answer(session, toJson(command))) as { response: unknown }
  return toJson(response)
}

const read = (command: Command, response: unknown) =>
  ask({ sendRequest: (_command, onReply) => onReply({ response }) }, command)

const odd = [null, {}, [], 'odd', 7, undefined]

/** The same answer with one value at a time replaced; of long lists the first two items do. */
function* bend(value: unknown): Generator<unknown> {
  yield* odd
  if (typeof value !== 'object' || value === null) return
  const names = Object.keys(value).slice(0, Array.isArray(value) ? 2 : undefined)
  for (const name of names) {
    for (const bent of bend((value as Record<string, unknown>)[name])) {
      const copy = Array.isArray(value) ? value.slice(0, 2) : { ...value }
      yield Object.assign(copy, { [name]: bent })
    }
  }
}

test('the sign-in: the true answer is taken as it is, and no odd value breaks the app', async () => {
  const exchange = new Exchange(makeCompany('duskvane'))
  exchange.company.signIn = { ...greetings.promotion(HOST), ...greetings.slide(HOST), ...greetings.summary(HOST) }
  const { password } = exchange.company.people.find(({ login }) => login === 'admin')!
  const said = await exchange.answer(new PbxSession(exchange, HOST), toJson(loginRequest('admin', password, null)))
  expect(receive(loginResult, said, 'login')).toMatchObject({ isWhole: true, value: { r: 'a', alert: {} } })
  for (const bent of bend(said)) receive(loginResult, bent, 'login')
})

test.each<[unknown, boolean]>([
  ['all', true],
  [2, true],
  [{}, true],
  ['0', false],
  ['', false],
  [null, false],
])('the sign-in: %j for a right to see statistics is taken for %j', (statistics, expected) => {
  const { value } = receive(loginResult, { accessRights: { statistics } }, 'login')
  expect(!!value?.accessRights?.statistics).toBe(expected)
})

test.each(questions.map(([command, partner]) => [command[''], command, partner] as const))(
  '%s: the true answer is taken as it is, and no odd value breaks the app',
  async (_name, command, partner) => {
    const response = await askDemo(command, partner)
    sentEvents.length = 0
    expect(await read(asWhole(command), response)).toMatchObject({ ok: true })
    expect(sentEvents).toEqual([])
    for (const bent of bend(response)) await read(command, bent)
  },
)

const number = '74990000101'
const menu = `ivrs.ivr_${number}`

/** What editors ask, values that may be odd, and those that would be lost with a save if they were. */
const edited: [Command, harmless: string[], precious: string[]][] = [
  [getAccounts(), ['users.0', 'users.0.sim'], ['users']],
  [getSim(), ['sims.0', 'sims.0.rn'], ['sims']],
  [getGroups(), ['groups.0.n', 'groups.0.id'], []],
  [getAccountProfile('head'), ['user.userGroups.0.RealName'], ['user', 'user.rr', 'user.userGroups.0.id']],
  [getGroupInfo('dep1'), ['group.m.0.n', 'group.algorithms'], ['group.adv', 'group.m.0', 'group.m.0.', 'group.cm']],
  [getTelnumInfo(number), ['telnum.textTimeZones.ru', 'telnum.timeZones'], ['telnum.target', 'telnum.greeting']],
  [ivrs(number), ['accounts', 'accounts.users.0.n', 'groups.0.n', 'ivrs.ivr_74990000106'], ['ivrs', menu]],
  [ivrs(number), ['ivrs.ivr_74990000106.Items.0.Button'], [`${menu}.Items.0.Button`, `${menu}_3.Items`]],
  [getBlackList(), ['callsCounts', 'callsCounts.bl.0.n'], ['telnums', 'telnums.79000006400', 'settings']],
  [getNamedFilters('1'), ['2'], ['1', '1.items', '1.items.0']],
  [getMissedCalls(), [], ['groups', 'telnums.0']],
]

test.each(edited.map(([command, ...fields]) => [command[''], command, ...fields] as const))(
  '%s: one odd value keeps an editor only from what it is in',
  async (_name, command, harmless, precious) => {
    const response = await askDemo(command)
    const isOfUse = async (field: string) => {
      const { response: bent } = bendReply({ response }, { field, to: true }) as { response: unknown }
      return (await read(asWhole(command), bent)).ok
    }
    expect(await Promise.all([...harmless, ...precious].map(isOfUse))).toEqual([
      ...harmless.map(() => true),
      ...precious.map(() => false),
    ])
  },
)

const NO_YES = [false, false, false, true]
/** Confirmed by any answer that isn't a no, also by one with nothing in it. */
const BRIEF = [false, true, false, true]
/** Confirmed by words of its own, or by none at all. */
const NEVER = [false, false, false, false]

const note = { start: '', uid: '1', text: '', author: '' }
const numbers = { id: '1', name: 'Shops', numbers: [] }

/** Everything that the app has done, and which of four answers mean that it has been: false, null, a refusal, {}. */
const tasks: [Command, means: boolean[]][] = [
  [canDelete('user'), NO_YES],
  [deleteAccountProfile('user'), NO_YES],
  [addUser(), NO_YES],
  [updateAccountSettings(), NO_YES],
  [deleteGroup('dep1'), NO_YES],
  [addGroup(), NO_YES],
  [updateGroup(), NO_YES],
  [setMissedCalls({}), NO_YES],
  [setTelnumInfo(), NO_YES],
  [updateIvrs(), NO_YES],
  [removeMedia({ type: 'messages', file: 'a' }), NO_YES],
  [setBlackList(), NO_YES],
  [logoutRequest(), NO_YES],
  [upDataSim('79010000200', 'user'), BRIEF],
  [addNamedFilter(numbers), BRIEF],
  [editNamedFilter(numbers), BRIEF],
  [deleteNamedFilter(numbers), BRIEF],
  [resetPassword('user', 'pomira'), BRIEF],
  [createOrUpdateNote(note), NEVER],
  [deleteNote(note), NEVER],
  [sendFeedback({} as FeedbackData), NEVER],
]

test.each(tasks.map(([command, means]) => [command[''], command, means] as const))(
  '%s: a no is never a yes',
  async (_name, command, means) => {
    const answers = await Promise.all([false, null, { error: 'vm' }, {}].map(response => read(command, response)))
    expect(answers.map(({ ok }) => ok)).toEqual(means)
  },
)

test('every command is tried here', () => {
  const tried = new Set<string>([...questions, ...tasks].map(([command]) => command['']))
  expect([...known.keys()].filter(name => !tried.has(name))).toEqual(['login'])
})

test('a company may have no departments yet, or a version without any', async () => {
  const [none, restricted] = await Promise.all(
    [{}, { lightRestrictGroup: true, tariff: 'Лайт' }].map(groups => read(getGroups(), { groups })),
  )
  expect(none).toEqual({ ok: true, data: { groups: [] } })
  expect(restricted).toMatchObject({ ok: true, data: { groups: { tariff: 'Лайт' } } })
})

import { HISTORY_TYPE_EXTERNAL, HISTORY_TYPE_INTERNAL, HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import type { CallInfo } from '../types'
import { menuGeneration } from './callMenu'

const recorded: CallInfo = {
  page: HISTORY_TYPE_EXTERNAL,
  isCallRecordsEnabled: true,
  id: 1,
  uid: '1',
  rawData: { id: 1, uid: '1', s: '2026-12-17T10:00:00.000Z', t: 'in' },
  callType: 'in',
  date: '17 Dec 2026, 10:00',
  dateFull: '2026-12-17T10:00:00.000Z',
  client: { tnPrint: '+7 (900) 123-45-67', tnFilter: '79001234567' },
  isAnonymous: false,
  user: { name: 'Anna' },
  audio: 'https://pbx.example/records/1.mp3',
  emotion: false,
}
const internal: CallInfo = {
  ...recorded,
  page: HISTORY_TYPE_INTERNAL,
  isInternal: true,
  client: { tnPrint: 'Ivan', tnFilter: 'ivan' },
}
const own = { ...recorded, page: HISTORY_TYPE_MY_CALLS } as const

const { login } = store.getState()
const signInAs = (role: string) =>
  jest.spyOn(store, 'getState').mockReturnValue({
    ...store.getState(),
    login: { ...login, role, vue: true, plg: ['history_notes'] },
  } as ReturnType<typeof store.getState>)

/** The icons tell the items apart in every language; these are those of iOS, whose share sheet also saves. */
test.each<[string, string, CallInfo, string]>([
  ['an administrator', 'a', recorded, 'add_comment download black_list client_search manager_search phone copy'],
  ['a user', 'u', recorded, 'add_comment download client_search manager_search phone copy'],
  ['a department head', 'h', recorded, 'download client_search manager_search phone copy'],
  ['a limited user', 'r', own, 'download client_search phone copy'],
  ['one without a recording', 'a', { ...recorded, audio: '' }, 'black_list client_search manager_search phone copy'],
  ['a hidden number', 'a', { ...recorded, isAnonymous: true }, 'add_comment download manager_search'],
  ['a hidden number among the own calls', 'u', { ...own, isAnonymous: true, audio: '' }, ''],
  ['a call between colleagues', 'a', internal, 'download manager_search manager_search'],
])('the menu of a call for %s', (_case, role, call, icons) => {
  signInAs(role)
  expect(menuGeneration(call, 'card').map(({ icon }) => icon)).toEqual(icons.split(' ').filter(Boolean))
})

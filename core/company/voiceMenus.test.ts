import type { IvrMenu, IvrsReply } from '@/core/requests/numbers'
import { findIvr } from './voiceMenus'

const ivrTemplate = { ID: '', Name: 'Menu of ', voice: 'greeting_ivr', Repeat: 2 }
const groups = [{ id: 'dep1', n: 'Sales' }]
const accounts = { users: [{ l: 'anna', n: 'Anna' }] }
const own: IvrMenu = { ID: 'ivr_700', Name: 'Ours', Items: [] }
const below: IvrMenu = { ID: 'ivr_700_3', Name: 'Below' }

const keys = (target: object) => [
  { Button: '1', ...target },
  { Button: 'timeout', ...target },
]
const made = (ID: string, target: object) => ({ ...ivrTemplate, ID, Name: 'Menu of 700', Items: keys(target) })
const toDepartment = { Action: 'group', Data: 'dep1' }

test.each<[string, IvrsReply, object]>([
  [
    'what is there stays, what is missing is made',
    { ivrs: { ivr_700: own, ivr_700_3: below, ivr_7001: own, ivr_other_1700: own }, ivrTemplate, groups, accounts },
    { ivr_700: own, ivr_700_3: below, ivr_other_700: made('ivr_other_700', toDepartment) },
  ],
  [
    'a company without departments',
    { ivrs: { ivr_other_700: own }, ivrTemplate, groups: [], accounts },
    { ivr_other_700: own, ivr_700: made('ivr_700', { Action: 'acc', Data: 'anna' }) },
  ],
  ['an exchange without a model', { groups, accounts }, {}],
])('menus of a number: %s', (_case, reply, menus) => {
  expect(findIvr(reply, '700', ['ivr_700', 'ivr_other_700'])).toEqual(menus)
})

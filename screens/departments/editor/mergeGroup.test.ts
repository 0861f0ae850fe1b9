import { getGroupInfo, type GroupInfo } from '@/core/requests/departments'
import { reply } from '@/core/session/types'
import { toFields, toValues } from './groupValues'
import { mergeGroup } from './mergeGroup'

const sales: GroupInfo = {
  id: 'dep1',
  n: 'Sales',
  tm: 60,
  vm: 'busy.wav',
  vmn: 'Busy',
  adv: { st: true, queue: false, cb: false, media: 'wait.wav', median: 'Wait' },
  m: ['a', 'b', 'c'].map(id => ({ id })),
  cm: [{ id: 'b' }],
}

test.each<[string, mine: Partial<GroupInfo>, others: Partial<GroupInfo>, saved: object]>([
  ['name and members', { n: 'Sale' }, { cm: [{ id: 'c' }] }, { n: 'Sale', m: ['a', 'b', 'c'], cm: ['c'] }],
  ['time and message', { tm: 30 }, { vm: 'new.wav', vmn: 'New' }, { tm: 30, vm: 'new.wav', vmn: 'New' }],
  ['two messages', { vm: 'mine.wav', vmn: 'Busy' }, { vm: 'new.wav', vmn: 'New' }, { vm: 'mine.wav', vmn: 'Busy' }],
  [
    'queue and callback',
    { adv: { ...sales.adv, queue: true } },
    { adv: { ...sales.adv, cb: true, cbmedia: 'back.wav', cbmedian: 'Back' } },
    { adv: { st: true, queue: true, cb: true, media: 'wait.wav', cbmedia: 'back.wav', cbmedian: 'Back' } },
  ],
])('two people change the same part of a department: %s', (_case, mine, others, saved) => {
  const [own, opened, newest] = [{ ...sales, ...mine }, sales, { ...sales, ...others }].map(toValues)
  expect(toFields(mergeGroup(own!, opened!, newest!))).toMatchObject(saved)
})

test('options are shown as they are meant, and go back as they came', () => {
  const adv = { st: '1', queue: '0', cb: '0', speed: 5 }
  const { group } = getGroupInfo('dep1')[reply]({ group: { ...sales, adv } }, () => {}) ?? {}
  const opened = toValues(group!)
  expect(opened.adv).toEqual({ st: true, queue: false, cb: false, speed: 5 })
  const mine = { ...opened, adv: { ...opened.adv, cb: true } }
  expect(toFields(mergeGroup(mine, opened, opened)).adv).toMatchObject({ ...adv, cb: true })
})

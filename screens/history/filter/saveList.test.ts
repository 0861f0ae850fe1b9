import { ask, asWhole } from '@/core/exchange/ask'
import type { Ask, ServerReply } from '@/core/exchange/types'
import type { Versions } from '@/core/form/merge'
import { makeCompany } from '@/demo-pbx/company/company'
import { Exchange } from '@/demo-pbx/exchange'
import { PbxSession } from '@/demo-pbx/session'
import type { NumberList } from './numberLists'
import { saveList } from './saveList'

const exchange = new Exchange(makeCompany())
const session = Object.assign(new PbxSession(exchange, 'localhost'), { login: 'admin' })
const send: Ask = command =>
  ask(
    {
      async sendRequest(request, onReply) {
        onReply((await exchange.answer(session, JSON.parse(JSON.stringify(request)))) as ServerReply)
      },
    },
    asWhole(command),
  )

const shops = { name: 'Shops', items: ['1', '2', '3'] }
const opened = { id: '1', name: 'Shops', numbers: ['1', '2', '3'] }
const draft = { name: '', numbers: ['1', '2', '3'] }

type Lists = Record<string, { name: string; items: string[] }>

test.each<[string, versions: Versions<NumberList>, lists: Lists, words: string | undefined, saved?: Lists]>([
  [
    'that others have changed keeps their changes',
    [opened, { ...opened, name: 'Malls' }],
    { '1': { name: 'Shops', items: ['2', '3', '4'] } },
    undefined,
    { '1': { name: 'Malls', items: ['2', '3', '4'] } },
  ],
  [
    'of which others have left too little',
    [opened, { ...opened, numbers: ['2', '3'] }],
    { '1': { name: 'Shops', items: ['1', '2'] } },
    'LISTS_VIA_NUMBER_COUNT_NUMBERS',
  ],
  [
    'whose new name another one has got',
    [opened, { ...opened, name: 'Malls' }],
    { '1': shops, '2': { name: 'Malls', items: ['5', '6'] } },
    'LISTS_VIA_NUMBER_EXIST_NAME',
  ],
  ['that has gone', [opened, { ...opened, name: 'Malls' }], {}, 'LISTS_VIA_NUMBER_LIST_DELETE'],
  ['that is new', [draft, { ...draft, name: 'Shops' }], {}, undefined, { '1': shops }],
  ['that a try without an answer has made', [draft, { ...draft, name: 'Shops' }], { '1': shops }, undefined],
  [
    'that a try without an answer has made, and whose name has been corrected since',
    [draft, { ...draft, name: 'Shops' }, { ...draft, name: 'Malls' }],
    { '1': shops },
    undefined,
    { '1': { ...shops, name: 'Malls' } },
  ],
  [
    'that got another name by a try without an answer, and is to keep the old one',
    [opened, { ...opened, name: 'Malls' }, opened],
    { '1': { ...shops, name: 'Malls' } },
    undefined,
    { '1': shops },
  ],
])('a list %s', async (_case, versions, lists, words, saved = lists) => {
  exchange.company.namedFilters = new Map(Object.entries(lists))
  const answer = await saveList(send, versions)
  expect(answer).toMatchObject(words ? { ok: false, words } : { ok: true })
  expect(Object.fromEntries(exchange.company.namedFilters)).toEqual(saved)
})

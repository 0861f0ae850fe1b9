import { ask, asWhole } from '@/core/exchange/ask'
import type { Ask, ServerReply } from '@/core/exchange/types'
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

test.each<[string, mine: NumberList, opened: NumberList, lists: Lists, words: string | undefined, saved?: Lists]>([
  [
    'that others have changed keeps their changes',
    { ...opened, name: 'Malls' },
    opened,
    { '1': { name: 'Shops', items: ['2', '3', '4'] } },
    undefined,
    { '1': { name: 'Malls', items: ['2', '3', '4'] } },
  ],
  [
    'of which others have left too little',
    { ...opened, numbers: ['2', '3'] },
    opened,
    { '1': { name: 'Shops', items: ['1', '2'] } },
    'LISTS_VIA_NUMBER_COUNT_NUMBERS',
  ],
  [
    'whose new name another one has got',
    { ...opened, name: 'Malls' },
    opened,
    { '1': shops, '2': { name: 'Malls', items: ['5', '6'] } },
    'LISTS_VIA_NUMBER_EXIST_NAME',
  ],
  ['that has gone', { ...opened, name: 'Malls' }, opened, {}, 'LISTS_VIA_NUMBER_LIST_DELETE'],
  ['that is new', { ...draft, name: 'Shops' }, draft, {}, undefined, { '1': shops }],
  ['that a try without an answer has made', { ...draft, name: 'Shops' }, draft, { '1': shops }, undefined],
])('a list %s', async (_case, mine, before, lists, words, saved = lists) => {
  exchange.company.namedFilters = new Map(Object.entries(lists))
  const answer = await saveList(send, mine, before)
  expect(answer).toMatchObject(words ? { ok: false, words } : { ok: true })
  expect(Object.fromEntries(exchange.company.namedFilters)).toEqual(saved)
})

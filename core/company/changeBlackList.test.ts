import { ask, asWhole } from '@/core/exchange/ask'
import type { Command, ServerReply } from '@/core/exchange/types'
import { changeBlackList, readBlackList } from './changeBlackList'

const opened = readBlackList({ settings: { blockAnonyms: true }, telnums: { '79001234567': '' } })
const mine = { ...opened, telnums: { ...opened.telnums, '79007654321': '' } }

/** What is sent when this is the list by then. */
async function add(newest: unknown) {
  const sent: Command[] = []
  const sendRequest = (command: Command, onReply: (reply: ServerReply) => void) => {
    if (command[''] === 'setblacklist') sent.push(command)
    onReply({ response: command[''] === 'getblacklist' ? newest : true })
  }
  const answer = await changeBlackList(command => ask({ sendRequest }, asWhole(command)), [opened, mine])
  expect(answer.ok).toBe(sent.length > 0)
  return sent[0]
}

test('one more entry changes nothing else of the list, not even what this app does not know', async () => {
  const settings = { blockAnonyms: 1, greeting: { file: 'busy' } }
  const telnums = { '79001234567': null, '7900*': 'Spam' }
  expect(await add({ settings, telnums })).toMatchObject({ settings, telnums: { ...telnums, '79007654321': '' } })
})

test('an answer without the entries wipes out none of them; a list that somebody has emptied is one', async () => {
  expect(await add({})).toBeUndefined()
  expect(await add({ telnums: [] })).toMatchObject({ settings: opened.settings, telnums: { '79007654321': '' } })
})

test('a reason that somebody else has given stays when there is none to take its place', async () => {
  expect(await add({ telnums: { '79007654321': 'Spam' } })).toMatchObject({ telnums: { '79007654321': 'Spam' } })
})

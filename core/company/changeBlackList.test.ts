import { ask, asWhole } from '@/core/session/ask'
import type { Command, ServerReply } from '@/core/session/types'
import { changeBlackList } from './changeBlackList'

test('one more entry changes nothing else of the list, not even what this app does not know', async () => {
  const list = {
    settings: { blockAnonyms: 1, greeting: { file: 'busy' } },
    telnums: { '79001234567': null, '7900*': 'Spam' },
  }
  const sent: Command[] = []
  const sendRequest = (command: Command, onReply: (reply: ServerReply) => void) => {
    sent.push(command)
    onReply({ response: command[''] === 'getblacklist' ? list : true })
  }
  const answer = await changeBlackList(
    command => ask({ sendRequest }, asWhole(command)),
    ({ settings, telnums }) => ({ settings, telnums: { ...telnums, '79007654321': 'Again' } }),
  )
  expect(answer.ok).toBe(true)
  expect(sent[1]).toMatchObject({ ...list, telnums: { ...list.telnums, '79007654321': 'Again' } })
})

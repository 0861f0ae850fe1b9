import type { Answer, Ask, Command, Failure } from '@/core/exchange/types'
import { createOnce } from './createOnce'
import { deleteOnce } from './deleteOnce'

const lost: Failure = { ok: false, reason: 'timeout' }
const refused: Failure = { ok: false, reason: 'refused' }

test('an entry whose answer was lost is found at the next try, and one that was there before is not taken for it', async () => {
  const names = ['Kim', 'Lee']
  const findKims = async () => {
    const ids = names.flatMap((name, place) => (name === 'Kim' ? [`id${place}`] : []))
    return { ok: true, data: ids } as const
  }
  const create = async (): Promise<Answer<unknown>> => (names.push('Kim') === 3 ? lost : { ok: true, data: {} })
  const form = {}
  const save = () => createOnce(findKims, create, form)(jest.fn())
  expect([await save(), await save(), names.length]).toEqual([lost, { ok: true, data: 'id2' }, 3])
})

test.each<[string, left: string[], isDone: boolean]>([
  ['that somebody else has deleted is no failure', ['Lee'], true],
  ['that is still there is one', ['Kim', 'Lee'], false],
])('the refused deletion of an entry %s', async (_case, left, isDone) => {
  const ask = (async ({ '': name }: Command) => (name === 'sims' ? { ok: true, data: left } : refused)) as Ask
  const answer = deleteOnce<string[]>(ask, { '': 'setsim' }, { '': 'sims' }, names => names.includes('Kim'))
  expect((await answer).ok).toBe(isDone)
})

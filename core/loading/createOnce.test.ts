import type { Answer, Ask, Command, Failure } from '@/core/exchange/types'
import { createOnce } from './createOnce'
import { deleteOnce } from './deleteOnce'

const lost: Failure = { ok: false, reason: 'timeout', mayBeDone: true }
const refused: Failure = { ok: false, reason: 'refused' }

test.each<[string, failures: Failure[], isMade: boolean, others: string[], after: string[]]>([
  ['that was made, and whose answer was lost, is corrected', [lost], true, [], ['Kim Novak']],
  ['beside a namesake is the new one of them', [lost], true, ['Kim'], ['Kim', 'Kim Novak']],
  ['that was not made is made now', [lost], false, ['Kim'], ['Kim', 'Kim Novak']],
  ['that was refused is none that somebody else has made since', [refused], false, [], ['Kim', 'Kim Novak']],
  ['before which a question was lost is none either', [{ ...lost, mayBeDone: false }], false, [], ['Kim', 'Kim Novak']],
  ['that was not made and then refused is none either', [lost, refused], false, [], ['Kim', 'Kim Novak']],
])('a new entry %s', async (_case, failures, isMade, others, after) => {
  const names = [...others]
  const form = {}
  const save = (mine: string, answer: Answer<unknown>, isDone: boolean) =>
    createOnce(form, mine, {
      findAlike: async sent => ({ ok: true, data: names.flatMap((one, id) => (sent.includes(one) ? [`${id}`] : [])) }),
      async create() {
        if (isDone) names.push(mine)
        return answer
      },
      async change(id) {
        names[Number(id)] = mine
        return answer
      },
    })
  for (const failure of failures) await save('Kim', failure, isMade)
  if (failures.at(-1) !== lost) names.push('Kim') // somebody else has
  await save('Kim Novak', { ok: true, data: {} }, true)
  expect(names).toEqual(after)
})

test.each<[string, left: string[], isDone: boolean]>([
  ['that somebody else has deleted is no failure', ['Lee'], true],
  ['that is still there is one', ['Kim', 'Lee'], false],
])('the refused deletion of an entry %s', async (_case, left, isDone) => {
  const ask = (async ({ '': name }: Command) => (name === 'sims' ? { ok: true, data: left } : refused)) as Ask
  const answer = deleteOnce<string[]>(ask, { '': 'setsim' }, { '': 'sims' }, names => names.includes('Kim'))
  expect((await answer).ok).toBe(isDone)
})

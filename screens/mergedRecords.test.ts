import fc from 'fast-check'
import { mergeBlackList, readBlackList, type BlackList } from '@/core/company/changeBlackList'
import type { Merge } from '@/core/form/merge'
import type { NumberList } from './history/filter/numberLists'
import { mergeNumberList } from './history/filter/saveList'
import { mergeChoices, type Choice } from './options/device/subscriptions'

/** One thing that a user can decide in an editor: where it stands in the form, and what it can become. */
interface Decision<Form> {
  read: (form: Form) => unknown
  write: (form: Form, value: never) => Form
  values: readonly unknown[]
}

interface MergedRecord<Form> {
  merge: Merge<Form>
  /** As the editor has opened it. */
  opened: Form
  decisions: Record<string, Decision<Form>>
}

const describeRecord = <Form>(name: string, { merge, opened, decisions }: MergedRecord<Form>) =>
  [
    name,
    () => {
      const someValues = fc.record(
        Object.fromEntries(Object.entries(decisions).map(([key, { values }]) => [key, fc.constantFrom(...values)])),
        { requiredKeys: [] },
      )
      const make = (chosen: Record<string, unknown>) =>
        Object.entries(chosen).reduce((form, [key, value]) => decisions[key]!.write(form, value as never), opened)

      fc.assert(
        fc.property(someValues, someValues, (mine, his) => {
          const [own, other] = [make(mine), make(his)]
          const merged = merge(own, opened, other)
          for (const [key, { read }] of Object.entries(decisions)) {
            const isMine = JSON.stringify(read(own)) !== JSON.stringify(read(opened))
            expect([key, read(merged)]).toEqual([key, read(isMine ? own : other)])
          }
          expect(merge(opened, opened, other)).toEqual(other)
        }),
        { numRuns: 300 },
      )
    },
  ] as const

/** A field that is one decision. */
const field = <Form extends object>(key: keyof Form, ...values: unknown[]): Decision<Form> => ({
  read: form => form[key],
  write: (form, value) => ({ ...form, [key]: value }),
  values,
})

/** Whether something belongs to a list of the form. */
const member = <Form extends object, Entry>(key: keyof Form, entry: Entry, keyOf: (entry: Entry) => unknown) => {
  const listOf = (form: Form) => form[key] as Entry[]
  const isEntry = (other: Entry) => keyOf(other) === keyOf(entry)
  return {
    read: (form: Form) => listOf(form).some(isEntry),
    write(form: Form, isIn: boolean) {
      if (listOf(form).some(isEntry) === isIn) return form
      const others = listOf(form).filter(other => !isEntry(other))
      return { ...form, [key]: isIn ? [...others, entry] : others }
    },
    values: [true, false],
  } satisfies Decision<Form>
}

/** The reason why a number is barred; without one it isn't. */
const reason = (number: string, ...values: (string | undefined)[]): Decision<BlackList> => ({
  read: ({ telnums }) => telnums[number],
  write({ settings, telnums: { [number]: _old, ...others } }, value?: string) {
    return { settings, telnums: value === undefined ? others : { ...others, [number]: value } }
  },
  values,
})

test.each([
  describeRecord<NumberList>('a saved list of numbers', {
    merge: mergeNumberList,
    opened: { name: 'Shops', numbers: ['1', '2', '3'] },
    decisions: {
      name: field('name', 'Shops', 'Cafés'),
      'an old number': member('numbers', '2', String),
      'a new number': member('numbers', '4', String),
    },
  }),
  describeRecord<BlackList>('the black list', {
    merge: mergeBlackList,
    opened: readBlackList({ telnums: { '79001234567': 'Spam', '7900*': '' } }),
    decisions: {
      'callers without a number': {
        read: ({ settings }) => settings.blockAnonyms,
        write: (list, blockAnonyms: boolean) => ({ ...list, settings: { blockAnonyms } }),
        values: [true, false],
      },
      'an old number': reason('79001234567', undefined, 'Spam', 'Again'),
      'a new number': reason('79007654321', undefined, 'Rude', 'Silent'),
    },
  }),
  describeRecord<Choice>('subscriptions to missed calls', {
    merge: mergeChoices,
    opened: { groups: ['dep1', 'dep2'], telnums: ['1'] },
    decisions: {
      'an old department': member('groups', 'dep1', String),
      'a new department': member('groups', 'dep3', String),
      'an old number': member('telnums', '1', String),
      'a new number': member('telnums', '2', String),
    },
  }),
])('two people change %s at once: nothing that either has decided is lost', (_name, tryMerges) => tryMerges())

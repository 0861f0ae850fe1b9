/**
 * Somebody else may have saved a record while a user was editing it. What he has decided is laid over what the record is
 * by then; everything else stays as the other one has left it.
 *
 * An editor says what the decisions of its record are: `decision` for a whole value, `byField` for a record, `byEntry`
 * and `byKey` for lists, one within the other. All three of a merge have to be in the shape that the editor shows, made
 * in the same way: then what the app itself has filled in is no change.
 */
export type Merge<Value> = (mine: Value, opened: Value | undefined, newest: Value) => Value

/** Compares by what would be sent. */
export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** The user's, when it isn't what he was shown. */
export const decision = <Value>(mine: Value, opened: Value | undefined, newest: Value) =>
  isSame(mine, opened) ? newest : mine

/** A record as it was opened, as each save without an answer has sent it, and last as the user has it now. */
export type Versions<Value> = readonly [opened: Value, ...later: Value[]]

/** Any of the versions that were sent may have been done: each is laid over what the one before it has come to. */
export const mergeVersions = <Value>(merge: Merge<Value>, versions: readonly Value[], newest: Value) =>
  versions.slice(1).reduce((merged, mine, place) => merge(mine, versions[place], merged), newest)

export interface Shape<Fields> {
  /** Fields in which there is more than one decision. */
  parts?: { [Key in keyof Fields]?: Merge<NonNullable<Fields[Key]>> }
  /** Fields that only make sense with one another: whoever changes one has chosen all of them. */
  together?: readonly (readonly (keyof Fields)[])[]
}

/** A record, of which each field is decided alone. */
export function byField<Fields extends object>({ parts = {}, together = [] }: Shape<Fields> = {}): Merge<Fields> {
  return (mine, opened, newest) => {
    const isDecided = (key: keyof Fields) => !isSame(mine[key], opened?.[key])
    const merge = (key: keyof Fields) => {
      const part = parts[key]
      if (part) return mergePart(part as Merge<Fields[keyof Fields]>, mine[key], opened?.[key], newest[key])
      const fields = together.find(keys => keys.includes(key)) ?? [key]
      return (fields.some(isDecided) ? mine : newest)[key]
    }
    const keys = Object.keys({ ...newest, ...mine }) as (keyof Fields)[]
    return Object.fromEntries(keys.map(key => [key, merge(key)])) as Fields
  }
}

/** A list, to which each entry belongs or not. Its order is a decision, too. */
export function byEntry<Entry>(keyOf: (entry: Entry) => string, merge: Merge<Entry> = decision) {
  const index = (list: readonly Entry[] = []) => new Map([...list].reverse().map(entry => [keyOf(entry), entry]))

  return <List extends readonly Entry[]>(mine: List, opened: List | undefined, newest: List): List => {
    const [own, before, now] = [index(mine), index(opened), index(newest)]
    const lists = isReordered(mine.map(keyOf), (opened ?? []).map(keyOf)) ? [mine, newest] : [newest, mine]
    const keys = new Set(lists.flat().map(keyOf))
    const merged = [...keys].map(key => mergePart(merge, own.get(key), before.get(key), now.get(key)))
    return merged.filter(entry => entry !== undefined) as readonly Entry[] as List
  }
}

/** Whether the list has more to it than entries that were added at its end, or taken out. */
function isReordered(mine: readonly string[], opened: readonly string[]) {
  const [now, before] = [new Set(mine), new Set(opened)]
  return [...opened.filter(key => now.has(key)), ...mine.filter(key => !before.has(key))].join() !== mine.join()
}

/** A record whose keys are as free as its values. */
export function byKey<Value>(merge: Merge<Value> = decision): Merge<Readonly<Record<string, Value>>> {
  const mergeEntries = byEntry<[key: string, value: Value]>(
    ([key]) => key,
    ([key, mine], opened, [, newest]) => [key, merge(mine, opened?.[1], newest)],
  )
  return (mine, opened, newest) =>
    Object.fromEntries(mergeEntries(Object.entries(mine), opened && Object.entries(opened), Object.entries(newest)))
}

/** What is there on one side only has been added or taken away, and that is a single decision. */
const mergePart = <Part>(merge: Merge<Part>, mine?: Part, opened?: Part, newest?: Part) =>
  mine == null || newest == null ? decision(mine, opened, newest) : merge(mine, opened, newest)

/**
 * The user was shown entries, and the newest answer has nothing at all in their place. That is no decision of anybody's:
 * saving would wipe out what the exchange has only failed to tell. An empty list is an answer.
 */
export const isMissing = (opened: object | undefined, newest: unknown) =>
  newest === undefined && Object.keys(opened ?? {}).length > 0

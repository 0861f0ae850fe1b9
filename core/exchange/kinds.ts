import { isEmptyRecord, isRecord } from './frames'

/** Hears the name of each field whose value was of no use, never the value; `isAside` for one that editors can do without. */
export type Mended = (field: string, isAside?: boolean) => void

/** Hands a value from outside on as it should be, or null when nothing can be made of it. */
export type Kind<Value> = (value: unknown, mended: Mended) => Value | null

/** What a kind makes. */
export type Of<Some> = Some extends Kind<infer Value> ? Value : never

type Kinds = Record<string, Kind<unknown>>

type MaybeNames<Fields extends Kinds> = {
  [Name in keyof Fields]: undefined extends Of<Fields[Name]> ? Name : never
}[keyof Fields]

/** Comments beside a field of a kind are those of the type, too. */
type RecordOf<Needed extends Kinds, Others extends Kinds> = {
  [Name in keyof Omit<Needed, MaybeNames<Needed>>]: Of<Needed[Name]>
} & { [Name in keyof Pick<Needed, MaybeNames<Needed>>]?: Of<Needed[Name]> } & {
  [Name in keyof Others]?: Of<Others[Name]>
}

export const text: Kind<string> = value =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : null

/** A text out of a few. Exchanges of other versions know more of them, so each one stays: look it up with care. */
export const word = <Word extends string>() => text as Kind<Word>

export const number: Kind<number> = value => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : null
}

export const flag: Kind<boolean> = (value, mended) => {
  if (typeof value === 'boolean') return value
  const read = value === '' ? 0 : number(value, mended)
  return read === 1 ? true : read === 0 ? false : null
}

export const anything: Kind<unknown> = value => value ?? null

/** Only this value, and nothing like it. */
export const exactly =
  <Value extends string | number | boolean>(wanted: Value): Kind<Value> =>
  value =>
    value === wanted ? wanted : null

/** Nothing, or what the kind says. Anything else is not taken for nothing: it may mean that a record is gone. */
export const maybe =
  <Value>(kind: Kind<Value>): Kind<Value | undefined> =>
  (value, mended) =>
    value === undefined || value === null ? undefined : kind(value, mended)

/** The fallback stands in for what is of no use, so that the places of a list stay. */
export const or =
  <Value, Fallback>(kind: Kind<Value>, fallback: Fallback): Kind<Value | Fallback> =>
  (value, mended) => {
    const read = kind(value, mended)
    if (read === null && value !== null && value !== undefined) mended('value')
    return read ?? fallback
  }

/** The first of two kinds that fits. */
export const either =
  <First, Second>(first: Kind<First>, second: Kind<Second>): Kind<First | Second> =>
  (value, mended) => {
    const lost: Parameters<Mended>[] = []
    const read = first(value, (...field) => lost.push(field))
    if (read === null) return second(value, mended)
    lost.forEach(field => mended(...field))
    return read
  }

const putAside =
  (mended: Mended): Mended =>
  field =>
    mended(field, true)

/**
 * Never goes back to the exchange: it only serves to choose from, or to look something up. What is odd in it is left
 * out for editors, too; of everything else they get all or nothing, or the next save would lose what they don't know of.
 */
export const readOnly =
  <Value>(kind: Kind<Value>): Kind<Value> =>
  (value, mended) =>
    kind(value, putAside(mended))

/** The same for what an answer can do without. */
export const extra = <Value>(kind: Kind<Value>) => readOnly(or(kind, undefined))

/** Some exchanges write an empty list as {} or null. An item of no use is left out. */
export const list =
  <Item>(kind: Kind<Item>): Kind<Item[]> =>
  (value, mended) => {
    if (value === null || isEmptyRecord(value)) return []
    if (!Array.isArray(value)) return null
    const read = value.map(item => kind(item, mended)).filter(item => item !== null)
    if (read.length < value.length) mended('item')
    return keepOriginal(read, value)
  }

const isEmptyList = (value: unknown) => Array.isArray(value) && !value.length

/** A list in which each place has a kind of its own. */
export const tuple =
  <Places extends unknown[]>(...kinds: { [Place in keyof Places]: Kind<Places[Place]> }): Kind<Places> =>
  (value, mended) => {
    if (!Array.isArray(value)) return null
    const read = kinds.map((kind, place) => kind(value[place], mended))
    return read.includes(null) ? null : (read as Places)
  }

/**
 * Any number of records of one kind, each under a key of its own. An empty one may come as [] or null. Whoever edits only
 * some of them says which: the others are read-only.
 */
export const byKey =
  <Item>(kind: Kind<Item>, isEdited = (_key: string) => true): Kind<Record<string, Item>> =>
  (value, mended) => {
    if (value === null || isEmptyList(value)) return {}
    if (!isRecord(value)) return null
    const read = Object.entries(value).flatMap(([key, item]) => {
      const tell = isEdited(key) ? mended : putAside(mended)
      const made = kind(item, tell)
      if (made === null) tell('item')
      return made === null ? [] : [[key, made] as const]
    })
    return keepOriginal(Object.fromEntries(read), value)
  }

/** Words by language and key. Null stands for none: others can take their place, which they can't of an empty table. */
export const wordsByLanguage = maybe(byKey(maybe(byKey(text))))

/**
 * First what a record can't do without, then what may be missing. Without the former it is of no use; of the latter,
 * what is odd is left out. Fields that nobody names stay as they came.
 */
export function record<Needed extends Kinds, Others extends Kinds>(
  needed: Needed,
  others: Others,
): Kind<RecordOf<Needed, Others>> {
  const fields = Object.entries<Kind<unknown>>({ ...others, ...needed })

  return (value, mended) => {
    const came: unknown = isEmptyList(value) ? {} : value // some exchanges don't tell the two apart
    if (!isRecord(came)) return null
    let read = came // copied only when something is to be put right
    for (const [name, kind] of fields) {
      const given = came[name]
      const isNeeded = name in needed
      if (given === undefined && !isNeeded) continue
      const made = kind(given, mended)
      if (made === null && (given !== null || isNeeded)) mended(name)
      if (made === null && isNeeded) return null
      if ((made ?? undefined) === given) continue
      if (read === came) read = { ...came }
      read[name] = made ?? undefined
    }
    return keepOriginal(read, Object(value)) as RecordOf<Needed, Others>
  }
}

const originals = new WeakMap<object, object>()

function keepOriginal<Read extends object>(read: Read, value: object) {
  if (read !== value) originals.set(read, value)
  return read
}

/**
 * The record or the list as the exchange sent it. What goes back whole goes back like this, but for what the user has
 * changed.
 */
export const asItCame = <Read extends object>(read: Read): Read => (originals.get(read) as Read | undefined) ?? read

/** Compares by what would be sent. */
export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** The fields that a user has changed, removed ones too. */
export const findTouched = <Values extends object>(values: Values, opened: Values) =>
  (Object.keys({ ...opened, ...values }) as (keyof Values)[]).filter(key => !isSame(values[key], opened[key]))

/**
 * What to save: the user's own changes, and everything else as it stands now. Somebody else may have changed it since
 * the form was filled.
 */
export const keepNewest = <Values extends object>(
  values: Values,
  opened: Values,
  newest: Values,
  touched = findTouched(values, opened),
): Values => ({ ...newest, ...Object.fromEntries(touched.map(key => [key, values[key]])) })

/**
 * The same for a list. What the user has added, changed or removed is taken from the first one, all else from the last;
 * the second is the list as it was opened.
 */
export function mergeLists<Item>(lists: readonly (readonly Item[])[], keyOf: (item: Item) => string): Item[] {
  // The first of two with the same key counts.
  const byKey = (list: readonly Item[] = []) => new Map([...list].reverse().map(item => [keyOf(item), item]))
  const [mine, opened, newest] = [byKey(lists[0]), byKey(lists[1]), byKey(lists[2])]
  const keys = new Set([...(lists[2] ?? []), ...(lists[0] ?? [])].map(keyOf))
  return [...keys].flatMap(key => {
    return (isSame(mine.get(key), opened.get(key)) ? newest : mine).get(key) ?? []
  })
}

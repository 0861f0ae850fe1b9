/** Runs `make` once for each pair of arguments and keeps the result for as long as both are in use. */
export function oncePerPair<First extends object, Second extends object, Result extends object>(
  make: (first: First, second: Second) => Result,
) {
  const results = new WeakMap<First, WeakMap<Second, Result>>()

  return (first: First, second: Second): Result => {
    const ofFirst = results.get(first) ?? new WeakMap<Second, Result>()
    const result = ofFirst.get(second) ?? make(first, second)
    results.set(first, ofFirst.set(second, result))
    return result
  }
}

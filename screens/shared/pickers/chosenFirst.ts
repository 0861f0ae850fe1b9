/** Brings the chosen item to the top of a list; the others keep their order. */
export function chosenFirst<Item>(items: readonly Item[], keyOf: (item: Item) => string, chosen?: string | null) {
  const isChosen = (item: Item) => !!chosen && keyOf(item) === chosen
  const first = items.filter(isChosen)
  return { rows: [...first, ...items.filter(item => !isChosen(item))], isChosen, hasChosen: first.length > 0 }
}

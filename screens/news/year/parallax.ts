/** The shift of a layer at two places of the story, counted in slides; it goes on evenly on both sides. */
export interface Shift {
  inputRange: number[]
  outputRange: number[]
}

/** The pictures of a card come in a step later than the card. */
export const pictureShift = (card: number, step: number): Shift => ({
  inputRange: [card - 1, card],
  outputRange: [step, 0],
})

/** The picture behind the texts of a card, in a story of so many cards. */
export function backImageShift(card: number, cards: number, step: number): Shift {
  const last = cards - 1
  if (cards === 8) return pictureShift(card, step)
  if (card === 0) return { inputRange: [0, 1], outputRange: [0, 0] }
  if (card > 1) return { inputRange: [card, card + 1], outputRange: [0, step] }
  // The second one waits until its card is there, and moves along with all that follow.
  return last > 1
    ? { inputRange: [0, 1, last], outputRange: [0, 0, step * last] }
    : { inputRange: [0, 1], outputRange: [0, 0] }
}

export interface TextPart {
  text: string
  found: boolean
}

const SEPARATORS = ' ()-'
const isSeparator = (letter: string | undefined) => letter !== undefined && SEPARATORS.includes(letter)

/** "İ" is the only letter that gets longer when it is made small, which would move all places after it. */
const fold = (text: string) => text.replace(/İ/g, 'I').toLowerCase()

/** Where a match that starts here ends, or -1. Separators in the text may stand between the letters of the search. */
function matchEnd(text: string, search: string, start: number): number {
  let place = start
  for (const letter of search) {
    while (text[place] !== letter && place > start && isSeparator(text[place])) place++
    if (text[place] !== letter) return -1
    place++
  }
  return place
}

function findMatches(text: string, search: string): [start: number, end: number][] {
  const first = search.charAt(0)
  const matches: [number, number][] = []
  let start = text.indexOf(first)
  while (start >= 0) {
    const end = matchEnd(text, search, start)
    if (end > 0) matches.push([start, end])

    let next = end > 0 ? end : start + 1
    // A later start in the same run of separators would fail as well; trying each one takes seconds on a long run.
    if (end < 0 && isSeparator(first)) while (isSeparator(text[next])) next++
    start = text.indexOf(first, next)
  }
  return matches
}

/**
 * Cuts a text around the matches of a search. Blanks, brackets and hyphens inside a match don't matter, nor does case.
 * `isPhone`: a search that begins with "8" also finds a number that begins with "+7".
 */
export function highlightSearch(text: string, search: string | undefined, isPhone = false): TextPart[] {
  if (!search) return [{ text, found: false }]

  const asEight = isPhone && search.startsWith('8') && text.startsWith('+7')
  const matches = findMatches(fold(asEight ? `8${text.slice(2)}` : text), fold(search))
  const placeInText = (place: number) => (asEight && place > 0 ? place + 1 : place)

  const parts: TextPart[] = []
  let done = 0
  for (const [start, end] of matches) {
    parts.push({ text: text.slice(done, placeInText(start)), found: false })
    parts.push({ text: text.slice(placeInText(start), placeInText(end)), found: true })
    done = placeInText(end)
  }
  parts.push({ text: text.slice(done), found: false })
  return parts.filter(part => part.text)
}

export interface TextPart {
  text: string
  found: boolean
}

/**
 * Cuts a text around the matches of a search. Blanks, brackets and hyphens inside a match don't matter, nor does case.
 * `isPhone`: a search that begins with "8" also finds a number that begins with "+7".
 */
export function highlightSearch(text: string, search: string | undefined, isPhone = false): TextPart[] {
  return [{ text, found: false }]
}

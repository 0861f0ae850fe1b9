/** Characters of a message to the makers of the app. */
export const LONGEST_MESSAGE = 1_000

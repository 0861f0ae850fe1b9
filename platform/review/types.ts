/**
 * Lets the system ask for a review in its store; it decides itself whether it does.
 * False when it can't, as in a browser.
 */
export type AskForReview = () => Promise<boolean>

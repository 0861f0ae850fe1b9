/** Copies the text; false when the system refuses, as a browser does without a tap before. */
export type CopyText = (text: string) => Promise<boolean>

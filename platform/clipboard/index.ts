import { setStringAsync } from 'expo-clipboard'

/** Copies the text; false when the system refuses, as a browser does without a tap before. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false)

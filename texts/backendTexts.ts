import { getDefaultLanguageCode } from './languages'

type BackendTexts = Record<string, string | undefined>

/** Texts that the exchange sends at sign-in, in the current language: greetings, names of integrations and the like. */
export const backendTexts: BackendTexts = {}

/** What the exchange has sent so far, by the first two letters of a language. */
const allBackendTexts: Record<string, BackendTexts | undefined> = {}

/** Keeps the texts of a sign-in: sets for several languages, or a single one, which serves them all. */
export function saveBackendText(allSets?: typeof allBackendTexts, singleSet: BackendTexts = {}) {
  Object.assign(allBackendTexts, allSets ?? { ru: singleSet })
}

/** Chooses the texts of a language, or the Russian ones where the exchange sent none. */
export function changeBackendText(language?: string | null) {
  const code = (language || getDefaultLanguageCode()).slice(0, 2)
  Object.assign(backendTexts, allBackendTexts[code] ?? allBackendTexts.ru)
}

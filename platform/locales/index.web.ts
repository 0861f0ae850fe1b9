import type { GetCountry, GetLanguageTags, GetTimeZone } from './types'

// The package for phones would format numbers in every language first, before the first screen.

export const getLanguageTags: GetLanguageTags = () => [...navigator.languages]

export const getCountry: GetCountry = () => new Intl.Locale(navigator.language).region ?? 'unknown'

/** A browser without `Temporal` has to read how dates are written first, which takes as long as a screen. */
export const getTimeZone: GetTimeZone = () =>
  typeof Temporal === 'undefined' ? Intl.DateTimeFormat().resolvedOptions().timeZone : Temporal.Now.timeZoneId()

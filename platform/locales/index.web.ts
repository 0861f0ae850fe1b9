import type { GetCountry, GetLanguageTags, GetTimeZone } from './types'

// The package for phones would format numbers in every language first, before the first screen.

export const getLanguageTags: GetLanguageTags = () => [...navigator.languages]

export const getCountry: GetCountry = () => new Intl.Locale(navigator.language).region ?? 'unknown'

export const getTimeZone: GetTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

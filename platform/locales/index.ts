import { getCalendars, getLocales } from 'expo-localization'

/** The languages that the user prefers, best first, as tags like "en-US". */
export const getLanguageTags = (): string[] => getLocales().map(locale => locale.languageTag)

/** The country of the device's regional settings, for instance "US". */
export const getCountry = (): string => getLocales()[0].regionCode ?? 'unknown'

/** The device's time zone, for instance "Europe/Berlin". */
export const getTimeZone = (): string => getCalendars()[0].timeZone ?? 'unknown'

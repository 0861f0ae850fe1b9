import { getCalendars, getLocales } from 'expo-localization'
import type { GetCountry, GetLanguageTags, GetTimeZone } from './types'

export const getLanguageTags: GetLanguageTags = () => getLocales().map(locale => locale.languageTag)

export const getCountry: GetCountry = () => getLocales()[0].regionCode ?? 'unknown'

export const getTimeZone: GetTimeZone = () => getCalendars()[0].timeZone ?? 'unknown'

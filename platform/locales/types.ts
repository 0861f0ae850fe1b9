/** The languages that the user prefers, best first, as tags like "en-US". */
export type GetLanguageTags = () => string[]

/** The country of the device's regional settings, for instance "US". */
export type GetCountry = () => string

/** The device's time zone, for instance "Europe/Berlin". */
export type GetTimeZone = () => string

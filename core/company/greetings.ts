import { soundExt } from '@/core/config/constants'
import { getExchangeUrl } from '@/core/exchange/address'
import { backendTexts } from '@/texts/backendTexts'

/** The exchange's own recordings. Each is played from the file of its name, ending in `soundExt`. */
export const TN_GREETING = {
  GREETING_STD: 'greeting_std',
  GREETING_IVR: 'greeting_ivr',
  GREETING_OFFTIME: 'greeting_offtime',
  GREETING_VOICEMAIL: 'greeting_voicemail',
  GREETING_DUTY: 'greeting_duty',
} as const

export type StandardGreeting = (typeof TN_GREETING)[keyof typeof TN_GREETING]

const words: Record<StandardGreeting, string> = {
  greeting_std: 'TELNUMS_GREETING_STANDART_TEXT',
  greeting_ivr: 'TELNUMS_GREETING_IVR_TEXT',
  greeting_offtime: 'TELNUMS_GREETING_OFFTIME_TEXT',
  greeting_voicemail: 'TELNUMS_GREETING_VOICEMAIL_TEXT',
  greeting_duty: 'TELNUMS_GREETING_DUTY_TEXT',
}

export const isStandardGreeting = (greeting: string | null | undefined): greeting is StandardGreeting =>
  !!greeting && Object.hasOwn(words, greeting)

/** Anything else that is played is one of the company's own files. */
export const isOwnSound = (greeting: string | null | undefined) => !!greeting && !isStandardGreeting(greeting)

/** What a standard recording says; another greeting has the words of the usual one. */
export function getGreetingText(greeting: string | null | undefined, withFax = false): string {
  const key = isStandardGreeting(greeting) ? words[greeting] : words.greeting_std
  const isShort = greeting === TN_GREETING.GREETING_VOICEMAIL && !withFax
  return backendTexts[isShort ? 'TELNUMS_GREETING_VOICEMAIL_NO_FAX_TEXT' : key] ?? ''
}

/** Where a standard recording is played from. */
export const getStandardSoundUrl = (domain: string, fileName: string) =>
  getExchangeUrl(domain, `/sys/getfile/media/${encodeURIComponent(fileName || TN_GREETING.GREETING_STD + soundExt)}`)

/** Where a sound of the company is played from, by its storage name. Standard recordings go by their names alone. */
export const getSoundUrl = (domain: string, storageName: string) =>
  isStandardGreeting(storageName)
    ? getStandardSoundUrl(domain, storageName + soundExt)
    : getExchangeUrl(domain, `/sys/getfile/domain/${encodeURIComponent(storageName)}`)

import { PARTNER } from './constants'

const HARVIK_FAMILY = ['harvik', 'palgrin', 'ostrel', 'marrowline', 'sorvenet']

let readPartner: () => string | undefined = () => undefined

/** The store tells here whose customer is signed in; importing it would close a circle. */
export function followPartner(read: () => string | undefined) {
  readPartner = read
}

/** The partner whose look, texts and rules hold now: the one named at sign-in, else the one of this build. */
export const getPartner = (): string => readPartner() || PARTNER

export const isHarvik = () => HARVIK_FAMILY.includes(getPartner())

export const isHarvikWithVarn = () => getPartner() === 'varn' || isHarvik()

/** Chooses by the current partner: duskvane's value, that of the harvik family, or everybody else's. */
export function switcherPartner<Value>(duskvane: Value, harvik: Value, others: Value): Value {
  if (getPartner() === 'duskvane') return duskvane
  return isHarvik() ? harvik : others
}

/** Their looks have a dark theme, too. */
export const darkPartners = ['duskvane', 'harvik'] as const

export type IconSetName = 'default' | 'duskvane' | 'harvik'

export function getIconSet(): IconSetName {
  const partner = getPartner()
  // Sorvenet's edition keeps its icons, even for customers of harvik.
  if (PARTNER === 'sorvenet') return 'default'
  return partner === 'duskvane' || partner === 'harvik' ? partner : 'default'
}

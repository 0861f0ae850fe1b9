import { PARTNER, WORKING_TIME, type WorkingTime } from '@/core/config/constants'
import { filterTwoWeeks } from '@/core/utils/dates'
import type { LanguageCode } from '@/texts/languages'
import {
  SETTINGS_ADD_DATE_ACTIVITY_ITEMS,
  SETTINGS_CHANGE_LANGUAGE,
  SETTINGS_CHANGE_PARTNER,
  SETTINGS_DEVICE_CONTACTS,
  SETTINGS_LAST_ESTIMATION_DATE,
  SETTINGS_RESET_PARTNER,
  SETTINGS_SET_CONTACT_SYNCHRONIZATION_ENABLED,
  SETTINGS_SET_PUSH_ENABLED,
  SETTINGS_SET_THEME_MODE,
  SETTINGS_SET_WORKING_TIME,
  SET_APP_CONFIG,
} from '../actionTypes'
import type { StoreAction } from '../actionRecords'

export const THEME_MODES = ['light', 'dark', 'auto'] as const

export type ThemeMode = (typeof THEME_MODES)[number]

/** A copy of the phone book: pairs of a number, cut for comparing, and the name of its owner. */
export interface DeviceContacts {
  contacts: [number: string, name: string][]
  /** When it was copied, in milliseconds since the epoch. */
  date: number
}

export interface SettingsState {
  /** null: the device's best match among the languages on offer. */
  language: LanguageCode | null
  partner: string
  pushEnabled: boolean
  contactSynchronizationEnabled: boolean
  deviceContacts: DeviceContacts | null
  workingTime: WorkingTime
  /** When the app was in use during the last 14 days, in milliseconds since the epoch. */
  dateActivityItems: number[]
  /** When the user was last asked for a review. */
  dateEstimation: number | null
  themeMode: ThemeMode
  /** News that the user has not seen yet. */
  newPage: number
  /** Whether the partner offered signing in with a QR code when it was last asked. */
  hadQrLogin: boolean
}

export type SettingsAction =
  | { type: typeof SETTINGS_CHANGE_LANGUAGE; language: LanguageCode | null }
  | { type: typeof SETTINGS_CHANGE_PARTNER; partner: string }
  | {
      type:
        typeof SETTINGS_RESET_PARTNER | typeof SETTINGS_ADD_DATE_ACTIVITY_ITEMS | typeof SETTINGS_LAST_ESTIMATION_DATE
    }
  | { type: typeof SETTINGS_SET_PUSH_ENABLED; pushEnabled: boolean }
  | { type: typeof SETTINGS_SET_CONTACT_SYNCHRONIZATION_ENABLED; contactSynchronizationEnabled: boolean }
  | { type: typeof SETTINGS_DEVICE_CONTACTS; deviceContacts: DeviceContacts | null }
  | { type: typeof SETTINGS_SET_WORKING_TIME; workingTime: WorkingTime }
  | { type: typeof SETTINGS_SET_THEME_MODE; themeMode: ThemeMode }
  | { type: 'PAGE'; newPage: number }

const initialState: SettingsState = {
  language: null,
  partner: PARTNER,
  pushEnabled: false,
  contactSynchronizationEnabled: false,
  deviceContacts: null,
  workingTime: WORKING_TIME.TWENTY_FOUR_HOURS_SEVEN_DAY,
  dateActivityItems: [],
  dateEstimation: null,
  themeMode: 'light',
  newPage: 0,
  hadQrLogin: false,
}

function isSameBook(a: DeviceContacts | null, b: DeviceContacts | null) {
  if (!a || !b) return a === b
  return (
    a.contacts.length === b.contacts.length &&
    a.contacts.every(([number, name], index) => b.contacts[index]?.[0] === number && b.contacts[index][1] === name)
  )
}

export function settings(state = initialState, action: StoreAction): SettingsState {
  switch (action.type) {
    case SETTINGS_CHANGE_LANGUAGE:
      return { ...state, language: action.language }
    case SETTINGS_CHANGE_PARTNER:
      return { ...state, partner: action.partner }
    case SETTINGS_RESET_PARTNER:
      return { ...state, partner: PARTNER }
    case SETTINGS_SET_PUSH_ENABLED:
      return { ...state, pushEnabled: action.pushEnabled }
    case SETTINGS_SET_CONTACT_SYNCHRONIZATION_ENABLED:
      return { ...state, contactSynchronizationEnabled: action.contactSynchronizationEnabled }
    case SETTINGS_DEVICE_CONTACTS:
      // The phone book is read at each return to the app, and has seldom changed.
      return isSameBook(state.deviceContacts, action.deviceContacts)
        ? state
        : { ...state, deviceContacts: action.deviceContacts }
    case SETTINGS_SET_WORKING_TIME:
      return { ...state, workingTime: action.workingTime }
    case SETTINGS_ADD_DATE_ACTIVITY_ITEMS:
      return { ...state, dateActivityItems: filterTwoWeeks([...state.dateActivityItems, Date.now()]) }
    case SETTINGS_LAST_ESTIMATION_DATE:
      return { ...state, dateEstimation: Date.now() }
    case SETTINGS_SET_THEME_MODE:
      return THEME_MODES.includes(action.themeMode) ? { ...state, themeMode: action.themeMode } : state
    case SET_APP_CONFIG:
      return { ...state, hadQrLogin: action.appConfig.qr === true }
    case 'PAGE':
      return { ...state, newPage: action.newPage }
    default:
      return state
  }
}

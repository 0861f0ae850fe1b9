import { isAndroid } from '@/platform/look'
import firebase from '../../firebase.json'
import { getConstants } from './partnerConstants'
import { settings } from './settings'

/** The partner that this build is made for. The exchange may name another one at sign-in: see `getPartner`. */
export const PARTNER = settings.partner
export const RELEASE = settings.release

export const {
  CHANGE_THEME,
  DISPLAY_FEATURES_SLIDER,
  DISPLAY_SIMPLE_SLIDER,
  DISPLAY_RECOMMEND_IMPROVEMENT,
  DISPLAY_TARIFF,
  NEW_YEAR_STATISTIC_IS_VERTICAL,
  DISPLAY_SURVEY,
  SIP_PASSWORD,
  IS_SSO,
  APPLICATION_ID,
  SHARE_SERVER_DOMAIN,
  APP_CONFIG_URI,
  APPMETRICAKEY,
  AMPLITUDE_RELEASE_KEY,
  AMPLITUDE_ENABLED,
  SENTRY_DSN,
  CONNECT_VATS_LINK,
  SUPPORT_MANAGER,
} = getConstants(PARTNER, RELEASE)

export const AMPLITUDE_KEY = AMPLITUDE_RELEASE_KEY

/** Milliseconds that a command may stay unanswered. */
export const requestTimeout = 25_000
/** Milliseconds that the waiting popup of a save stays up at least. */
export const minSaveTime = 1_000
/** Milliseconds that the short black notice can be read. */
export const SHOW_BLACKBOX_TIME = 1_000
/** Seconds in front after which an active period counts. */
export const AMPLITUDE_MIN_LOGIN_SECONDS = 60
export const DAYS_BETWEEN_ESTIMATION = 60

/** Stands in a password field for a password that nobody has touched; a new one each run, so nobody can type it. */
export const defaultPassword = settings.defaultPassword || Math.random().toString(36).slice(2, 8).padEnd(6, '0')

export const telnumMinLength = 8
/** Phone-number fields open the phone keypad. */
export const onlyPhone = true
/** Numbers that can't be internal ones, unless the exchange allows it. */
export const EMERGENCY_SHORT_NUMBERS: readonly number[] = [
  100, 101, 112, 102, 103, 104, 109, 115, 121, 123, 125, 141, 149,
]

/** Height of a row in the long lists whose rows lie at fixed places. */
export const onePaneHeight = 71
/** How close to the end of the loaded cards the next ones are fetched. */
export const COUNT_CARDS_FOR_LOAD = isAndroid ? 1 : 3

/** Standard greetings are named by their key; their files have this extension. */
export const soundExt = '.wav'
/** Longer recordings are shared as a text, not as a file. */
export const MAX_SECONDS_SHARE = 3_900
/** Uploaded sound files that a company may have when the exchange names no limit. */
export const LIMIT_MEDIA_MESSAGES = 40

/** Digit keys of a voice menu, and how deep its menus may nest. */
export const MAX_COUNT_BUTTONS = 10
export const MAX_LVL_IVR = 20

/** The same in all editions. */
export const PUSH_ANDROID_CHANNEL_ID = firebase['react-native'].messaging_android_notification_channel_id

/** What a screen can show in place of its content. */
export const TEMPLATES = {
  HISTORY: 'history',
  LOADING: 'loading',
  NO_DATA: 'no_data',
  NO_NETWORK: 'no_network',
  NO_SERVER: 'no_server',
  NO_SEARCH: 'no_search',
  NO_FILTER: 'no_filter',
} as const

export type Template = (typeof TEMPLATES)[keyof typeof TEMPLATES]

/** Small badges drawn on an icon. */
export const ADDITION_ICONS = { SWITCHER: 'switcher', ERROR: 'error', DELETE: 'delete' } as const

export type AdditionIcon = (typeof ADDITION_ICONS)[keyof typeof ADDITION_ICONS]

export const WORKING_TIME = {
  EIGHT_HOURS_FIVE_DAY: 'EIGHT_HOURS', // saved under this value since the first version
  TWENTY_FOUR_HOURS_SEVEN_DAY: 'TWENTY_FOUR_HOURS_SEVEN_DAY',
} as const

export type WorkingTime = (typeof WORKING_TIME)[keyof typeof WORKING_TIME]

/** Partners whose users see nothing about the app in the settings. */
export const PARTNERS_WITHOUT_APP_INFO =
  PARTNER === 'brimlark' ? ['glenmoor', 'brimlark', 'tessaro'] : ['glenmoor', 'brimlark']

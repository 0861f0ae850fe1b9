import ownEditions from './editions.json'
import { settings } from './settings'

/** What may differ between the editions of the app. */
export interface PartnerConstants {
  CHANGE_THEME: boolean
  DISPLAY_FEATURES_SLIDER: boolean
  DISPLAY_SIMPLE_SLIDER: boolean
  DISPLAY_RECOMMEND_IMPROVEMENT: boolean
  DISPLAY_TARIFF: boolean
  NEW_YEAR_STATISTIC_IS_VERTICAL: boolean
  DISPLAY_SURVEY: boolean
  SIP_PASSWORD: boolean
  IS_SSO: boolean
  APPLICATION_ID: string
  SHARE_SERVER_DOMAIN: string
  APP_CONFIG_URI: string
  APPMETRICAKEY: string
  AMPLITUDE_RELEASE_KEY: string
  AMPLITUDE_ENABLED: boolean
  SENTRY_DSN: string
  /** The page where a company orders an exchange; "" offers none. */
  CONNECT_VATS_LINK: string
  /** A support number as people read it; "" means that there is none. */
  SUPPORT_MANAGER: string
}

const defaults: PartnerConstants = {
  CHANGE_THEME: false,
  DISPLAY_FEATURES_SLIDER: true,
  DISPLAY_SIMPLE_SLIDER: true,
  DISPLAY_RECOMMEND_IMPROVEMENT: true,
  DISPLAY_TARIFF: true,
  NEW_YEAR_STATISTIC_IS_VERTICAL: false,
  DISPLAY_SURVEY: false,
  SIP_PASSWORD: false,
  IS_SSO: false,
  APPLICATION_ID: '',
  SHARE_SERVER_DOMAIN: settings.shareServer,
  APP_CONFIG_URI: settings.appConfigUrl,
  APPMETRICAKEY: '',
  AMPLITUDE_RELEASE_KEY: settings.amplitudeKey,
  AMPLITUDE_ENABLED: true,
  SENTRY_DSN: settings.sentryDsn,
  CONNECT_VATS_LINK: settings.orderingLink,
  SUPPORT_MANAGER: settings.supportNumber,
}

/** The partners that have an edition of their own, with what sets it apart. A build is for one of them. */
const editions: Readonly<Record<string, Partial<PartnerConstants>>> = ownEditions

export function getConstants(partner: string, release: boolean): PartnerConstants {
  const edition = editions[partner]
  if (!edition) return { ...defaults }

  return {
    ...defaults,
    APPLICATION_ID: settings.applicationId,
    APPMETRICAKEY: release ? settings.appMetricaKey : settings.appMetricaDebugKey,
    ...edition,
  }
}

import { triedPartner } from '@/platform/look'

/**
 * Everything that a build is given from outside; `.env.example` explains each one.
 * Each name is written out, because the bundler replaces only whole `process.env.…` terms.
 */

const makerSettings = {
  shareServer: process.env.EXPO_PUBLIC_SHARE_SERVER ?? '',
  shareSalt: process.env.EXPO_PUBLIC_SHARE_SALT ?? '',
  appConfigUrl: process.env.EXPO_PUBLIC_APP_CONFIG_URL ?? '',
  metricsUrl: process.env.EXPO_PUBLIC_METRICS_URL ?? '',
  metricsCredential: process.env.EXPO_PUBLIC_METRICS_CREDENTIAL ?? '',
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  storeLinkHost: process.env.EXPO_PUBLIC_STORE_LINK_HOST ?? '',
  surveyUrl: process.env.EXPO_PUBLIC_SURVEY_URL ?? '',
  helpSite: process.env.EXPO_PUBLIC_HELP_SITE ?? '',
}

const partner = triedPartner || process.env.EXPO_PUBLIC_PARTNER || 'pomira'

const editionSettings = {
  partner,
  release: process.env.EXPO_PUBLIC_RELEASE !== 'false',
  applicationId: process.env.EXPO_PUBLIC_APPLICATION_ID || `mobile.brimlark.${partner}`, // as in app.config.ts
  appMetricaKey: process.env.EXPO_PUBLIC_APPMETRICA_KEY ?? '',
  appMetricaDebugKey: process.env.EXPO_PUBLIC_APPMETRICA_DEBUG_KEY ?? '',
  amplitudeKey: process.env.EXPO_PUBLIC_AMPLITUDE_KEY ?? '',
  orderingLink: process.env.EXPO_PUBLIC_ORDERING_LINK ?? '',
  supportNumber: process.env.EXPO_PUBLIC_SUPPORT_NUMBER ?? '',
  defaultPassword: process.env.EXPO_PUBLIC_DEFAULT_PASSWORD ?? '',
}

export const settings = { ...makerSettings, ...editionSettings }

import type { ExpoConfig } from 'expo/config'

const partner = process.env.EXPO_PUBLIC_PARTNER || 'pomira'
const applicationId = process.env.EXPO_PUBLIC_APPLICATION_ID || `mobile.brimlark.${partner}`

const config: ExpoConfig = {
  name: 'brimlarkMobile',
  slug: 'brimlark-mobile',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: applicationId, supportsTablet: false },
  android: { package: applicationId },
  web: { bundler: 'metro', output: 'single' },
}

export default config

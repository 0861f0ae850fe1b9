import AppMetrica, { Attributes, UserProfile, type UserProfileUpdate } from '@appmetrica/react-native-analytics'
import { quietly } from '../quietly'
import type { UsageAnalytics } from './types'

const SESSION_TIMEOUT_SECONDS = 120

let started = false

const whenStarted = (work: () => void) => started && quietly(work)

function toAttribute(key: string, value: unknown): UserProfileUpdate {
  if (typeof value === 'boolean') return Attributes.customBoolean(key).withValue(value)
  if (typeof value === 'number') return Attributes.customNumber(key).withValue(value)
  return Attributes.customString(key).withValue(String(value ?? ''))
}

export const usageAnalytics: UsageAnalytics = {
  start(apiKey) {
    if (!apiKey) return
    started = true
    quietly(() =>
      AppMetrica.activate({
        apiKey,
        sessionTimeout: SESSION_TIMEOUT_SECONDS,
        firstActivationAsUpdate: false,
        appOpenTrackingEnabled: false,
        locationTracking: false,
      }),
    )
  },
  event: (name, properties) => whenStarted(() => AppMetrica.reportEvent(name, properties)),
  setProfileId: id => whenStarted(() => AppMetrica.setUserProfileID(id)),
  setProfile(properties) {
    whenStarted(() => {
      const profile = new UserProfile()
      for (const [key, value] of Object.entries(properties)) profile.apply(toAttribute(key, value))
      AppMetrica.reportUserProfile(profile)
    })
  },
}

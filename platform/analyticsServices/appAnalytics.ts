import {
  getAnalytics,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics'
import { hasFirebase } from '../firebase'
import { quietly } from '../quietly'
import type { AppAnalytics } from './types'

const whenSetUp = (work: () => unknown) => quietly(() => hasFirebase() && work())

export const appAnalytics: AppAnalytics = {
  start: () => whenSetUp(() => setAnalyticsCollectionEnabled(getAnalytics(), true)),
  event: (name, properties) => whenSetUp(() => logEvent(getAnalytics(), name, properties)),
  screen: name => whenSetUp(() => logEvent(getAnalytics(), 'screen_view', { screen_class: name, screen_name: name })),
  setUserId: id => whenSetUp(() => setUserId(getAnalytics(), id)),
  setUserProperty: (name, value) => whenSetUp(() => setUserProperty(getAnalytics(), name, value)),
}

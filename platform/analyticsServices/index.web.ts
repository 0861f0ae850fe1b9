import type { AppAnalytics, ProductAnalytics, UsageAnalytics } from './types'

const silent = () => {}
const sessionId = String(Date.now())

export const usageAnalytics: UsageAnalytics = {
  start: silent,
  event: silent,
  setProfileId: silent,
  setProfile: silent,
}

export const appAnalytics: AppAnalytics = {
  start: silent,
  event: silent,
  screen: silent,
  setUserId: silent,
  setUserProperty: silent,
}

export const productAnalytics: ProductAnalytics = {
  start: silent,
  event: silent,
  setUserId: silent,
  changeUser: silent,
  getSessionId: async () => sessionId,
}

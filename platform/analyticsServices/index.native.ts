export { appAnalytics } from './appAnalytics'
export { productAnalytics } from './productAnalytics'
export { usageAnalytics } from './usageAnalytics'

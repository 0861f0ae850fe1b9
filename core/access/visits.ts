import { DISPLAY_TARIFF } from '@/core/config/constants'
import { darkPartners, getPartner, isHarvik } from '@/core/config/partner'
import { settings } from '@/core/config/settings'
import { SceneRouter, type SceneKey } from '@/core/router'
import { userAccess, userAccessDashboard, userAccessStatistic, userAccessTariff, userRole } from './access'
import { featureConfig } from './featureConfig'

const everybody = () => true
const administrators = () => userRole() === 'a'
const payers = () => DISPLAY_TARIFF && userAccessTariff(userAccess())
const heads = () => administrators() || userRole() === 'h'

/** The scenes that work without being given anything, each with who may see it. */
const visits: ReadonlyMap<string, () => boolean> = new Map<SceneKey, () => boolean>([
  ['dashboard', () => userAccessDashboard(userAccess())],
  ['history', everybody],
  ['statistics', () => userAccessStatistic(userAccess())],
  ['tariff', payers],
  ['operationsHistory', () => payers() && !isHarvik()],
  ['settings', everybody],
  ['profileAccount', everybody],
  ['themeMode', () => darkPartners.some(partner => partner === getPartner())],
  ['language', everybody],
  ['contactSynchronization', everybody],
  ['pushNotifications', () => featureConfig.pushNotification],
  ['missedCalls', () => featureConfig.pushNotification],
  ['accounts', heads],
  ['groups', heads],
  ['phones', administrators],
  ['simCards', () => administrators() && getPartner() === 'duskvane'],
  ['integrations', administrators],
  ['additional', administrators],
  ['addSettBL', () => administrators() && featureConfig.blacklist],
  ['recommend', everybody],
  ['feedback', everybody],
  ['survey', () => settings.surveyUrl !== ''],
  ['storyCard', everybody],
])

/** Whether a piece of news may lead the user there. The exchange can name anything, also what this app hasn't got. */
export const canVisit = (scene: string | undefined): scene is SceneKey =>
  !!scene && !!visits.get(scene)?.() && SceneRouter.has(scene)

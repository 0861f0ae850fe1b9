/*
 * Builds the rows of the section about the app, or an empty list, which makes SettingsSection
 * leave out the title too. Support rows depend on whether the partner has any usable contact.
 */
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { DISPLAY_RECOMMEND_IMPROVEMENT, PARTNERS_WITHOUT_APP_INFO } from '@/core/config/constants'
import { isHarvikWithVarn } from '@/core/config/partner'
import type { PartnerInfo } from '@/core/requests/loginResult'
import { openWebInterface } from '@/core/utils/openWebInterface'
import type { Texts } from '@/texts/keys'
import { themes } from '@/theme/themes'
import type { SettingsRow } from './settingsRows'
import { checkSupportCategory, renderSupport } from './support'

/** Help and contacts, for partners who have their own look and want them shown. */
export function aboutRows(partner: string, info: PartnerInfo = {}, texts: Texts): SettingsRow[] {
  // Either test can empty the section: duskvane passes this one even without a theme of its own,
  // yet the exclusion list below may still take it out.
  const hasOwnLook = themes.has(partner) || partner === 'duskvane' || isHarvikWithVarn()
  if (!hasOwnLook || PARTNERS_WITHOUT_APP_INFO.includes(partner)) return []

  const hasSupport = checkSupportCategory()
  return [
    {
      action: 'recommend',
      title: texts.SETTINGS_RECOMMEND_TITLE,
      leftIcon: 'review',
      isHide: !DISPLAY_RECOMMEND_IMPROVEMENT || !hasSupport,
      // There is no onPress here, so this report runs first and the scene opens after it.
      onOpen: () => analyticsEvent('rate_settings'),
    },
    {
      action: 'support',
      title: texts.SETTINGS_SUPPORT,
      leftIcon: 'support',
      isHide: !hasSupport,
      onPress: renderSupport,
    },
    {
      action: 'about',
      title: texts.SETTINGS_INFO,
      leftIcon: 'question',
      isHide: !info.helpLink,
      // With an onPress the action is only a name and no scene opens. The row is hidden without a
      // helpLink, so a tap has one to open.
      onPress: () => {
        amplitudeEvent(ampEvents.SETTINGS_HELP)
        openWebInterface(info.helpLink)
      },
    },
  ]
}

import { canVisit } from '@/core/access/visits'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { DISPLAY_FEATURES_SLIDER, PARTNER } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { describeFeatures, type Feature } from './features'
import type { NewsCard, NewsCardGroup } from './types'
import { isNewer } from './versions'

const versions = ['2.3', '2.4', '2.5', '2.7', '2.8', '2.9', '2.10', '2.12']

/** What this edition of the app can tell this user, by the version that brought it. Some editions tell nothing. */
export function newsCards(): { title: string; allCards: NewsCardGroup[] } | undefined {
  if (!DISPLAY_FEATURES_SLIDER) return undefined
  const features = describeFeatures().filter(
    feature => partnerFilterFunction(feature) && feature.way.every(scene => canVisit(scene)),
  )
  const allCards = versions.map(version => ({
    version,
    cards: features.filter(feature => feature.version === version).map(toCard),
  }))
  return { title: 'Встречайте новый функционал!', allCards }
}

/** Whether there is anything that came after the given version. */
export const checkNews = (previous: string | null | undefined, groups: readonly NewsCardGroup[] = []): boolean =>
  groups.some(({ version, cards }) => cards.length > 0 && isNewer(version, previous))

/** The partner of the edition decides, not the one whose customer is signed in. */
export function partnerFilterFunction({ partner, isHide = false }: Pick<Feature, 'partner' | 'isHide'>): boolean {
  const isForAll = partner?.includes('*') && !partner.includes(`!${PARTNER}`)
  return !isHide && (!partner || partner.includes(PARTNER) || !!isForAll)
}

function toCard({ feature, go, isProductOnly, isAlwaysStory, ...card }: Feature): NewsCard {
  const { picture, title, text, titleButton } = card

  function methodButton(isSimple?: boolean) {
    if (feature) {
      const isInList = isSimple && !isAlwaysStory
      analyticsEvent(isInList ? 'goto_feature_alt' : 'goto_feature', 'feature', feature)
      amplitudeEvent(isInList ? ampEvents.NEWS_SLIDE_SIMPLE_FEATURE : ampEvents.NEWS_SLIDE_FEATURE, { feature })
    }
    SceneRouter.pop()
    go()
  }
  function onOpen() {
    if (!feature) return
    if (!isProductOnly) analyticsEvent('anons_open', 'feature', feature)
    amplitudeEvent(ampEvents.NEWS_SLIDE_OPEN, { feature })
  }
  return { picture, title, text, titleButton, methodButton, onOpen }
}

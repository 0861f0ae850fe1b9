import { useEffect } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { SceneProps } from '@/core/router'
import { storage } from '@/platform/storage'
import { useTexts } from '@/texts/useTexts'
import { pictures } from '../pictures/onboarding'
import { BookSwiperCard } from './BookSwiperCard'

/** An app that was closed sooner begins with the onboarding again. */
const SEEN_AFTER_MS = 1000

/** Shows at the first launch what the app can do, then the sign-in. */
export function Onboarding2({ onboardingUpdateFunction }: SceneProps['onboardScene']) {
  const texts = useTexts()

  useEffect(() => {
    amplitudeEvent(ampEvents.ONBOARDING)
    const timer = setTimeout(() => void storage.remember('ALREADY_LAUNCHED', 'true'), SEEN_AFTER_MS)
    return () => clearTimeout(timer)
  }, [])

  const cards = [
    { picture: pictures.statistics, title: texts.ONBOARDING_TITLE_CARD2, text: texts.ONBOARDING_TEXT_CARD2 },
    { picture: pictures.recordings, title: texts.ONBOARDING_TITLE_CARD1, text: texts.ONBOARDING_TEXT_CARD1 },
    { picture: pictures.management, title: texts.ONBOARDING_TITLE_CARD3, text: texts.ONBOARDING_TEXT_CARD3 },
    { picture: pictures.future, title: texts.ONBOARDING_TITLE_CARD4, text: texts.ONBOARDING_TEXT_CARD4 },
  ]
  return <BookSwiperCard data={cards} onboardingUpdateFunction={onboardingUpdateFunction} />
}

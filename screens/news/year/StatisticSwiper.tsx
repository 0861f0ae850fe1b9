import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { NEW_YEAR_STATISTIC_IS_VERTICAL } from '@/core/config/constants'
import { getPartner } from '@/core/config/partner'
import type { SceneProps } from '@/core/router'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { ThemedStatusBar } from '@/theme/ThemedStatusBar'
import { useTheme } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'
import { StoryPlayer } from '../story/StoryPlayer'
import { StoryCardView } from './StoryCardView'
import type { StoryCard } from './types'
import { VerticalStory } from './VerticalStory'

/** This year has none: the story closes when the time of a first one would be over. */
const noCards: readonly StoryCard[] = []

/** Keeps the touches that turn the cards clear of the bar that shares them. */
const ABOVE_BAR = 72

/** The story of the company's year. */
export function StatisticSwiper({
  partner = getPartner(),
  cards = noCards,
  isVertical = NEW_YEAR_STATISTIC_IS_VERTICAL,
}: SceneProps['storyCard']) {
  const texts = useTexts()
  const { StatisticSwiper: theme } = useTheme()
  const { height, bottomInset } = useScreenSize()
  const [position] = useState(() => new Animated.Value(0))
  useEffect(() => amplitudeEvent(ampEvents.NEW_YEAR), [])

  const isDark = partner === 'duskvane'
  const bar = isIos && bottomInset > 0 ? 94 : 60
  const paralax = { position, step: isDark ? 65 : 50, count: cards.length }
  return (
    <>
      {isDark && <ThemedStatusBar content="light" />}
      {isVertical ? (
        <VerticalStory cards={cards} position={position} black={isDark} />
      ) : (
        <StoryPlayer
          name={texts.STATISTICS}
          content={cards.map((items, number) => (
            <StoryCardView key={number} items={items} number={number} paralax={paralax} />
          ))}
          background={theme.background}
          black={isDark}
          animatedSwiper={position}
          newHeight={height - bar - ABOVE_BAR}
          closeTabEventText="ny_slider_close_tab"
          closeAutoEventText="ny_slider_close_auto"
        />
      )}
    </>
  )
}

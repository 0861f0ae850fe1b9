import { useEffect } from 'react'
import { StatusBar } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { SceneProps } from '@/core/router'
import { useTheme } from '@/theme/useTheme'
import { StoryPlayer } from './story/StoryPlayer'

/** The story of the company's year. There are no slides for it yet: it closes when the time of the first one is over. */
export function StatisticSwiper({ partner }: SceneProps['storyCard']) {
  const { StatisticSwiper: theme } = useTheme()
  useEffect(() => amplitudeEvent(ampEvents.NEW_YEAR), [])

  const isDark = partner === 'duskvane'
  return (
    <>
      {isDark && <StatusBar animated barStyle="light-content" />}
      <StoryPlayer
        content={[]}
        background={theme.background}
        black={isDark}
        closeTabEventText="ny_slider_close_tab"
        closeAutoEventText="ny_slider_close_auto"
      />
    </>
  )
}

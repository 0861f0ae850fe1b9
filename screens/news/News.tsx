import { useEffect, useState } from 'react'
import { DISPLAY_SIMPLE_SLIDER } from '@/core/config/constants'
import { newsCards } from '@/core/news/newsCards'
import { isNewer } from '@/core/news/versions'
import type { SceneProps } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { setNewPage } from '@/core/store/actions'
import { store } from '@/core/store/store'
import { useScreenSize } from '@/ui/useScreenSize'
import { NewsCard } from './NewsCard'
import { NewsPicture } from './pictures/NewsPicture'
import { findPlace } from './pictures/places'
import { SimpleNews } from './SimpleNews'
import { StoryPlayer } from './story/StoryPlayer'

/** A scene that shows nothing must not stay. */
function Nothing() {
  const scene = useScene()
  useEffect(() => scene.close())
  return null
}

/** What the app has learned since a version: a story in some editions, a list in the others. */
export function News({ oldVersion, withUpdateIndicator = true, onClose }: SceneProps['news']) {
  const { isSmallScreen } = useScreenSize()
  const [news] = useState(newsCards)
  const groups = news?.allCards.filter(({ version }) => isNewer(version, oldVersion)) ?? []
  const cards = groups.flatMap(group => group.cards)
  if (cards.length === 0) return <Nothing />
  if (DISPLAY_SIMPLE_SLIDER) return <SimpleNews infoCards={groups} onClose={onClose} />

  /** The badge of the settings counts the cards that nobody has looked at. */
  function count(slide: number) {
    const unseen = cards.length - slide
    const { newPage } = store.getState().settings
    if (newPage > unseen || (newPage === 0 && withUpdateIndicator)) store.dispatch(setNewPage(unseen))
  }
  return (
    <StoryPlayer
      title={news?.title}
      openEventText="anons_open"
      closeTabEventText="anons_close_tab"
      closeAutoEventText="anons_close_auto"
      onSlideOpen={slide => {
        count(slide)
        cards[slide - 1]?.onOpen?.()
      }}
      onSlideClose={onClose}
      content={cards.map(({ picture, title, text, titleButton, methodButton }) => {
        const place = findPlace(picture, isSmallScreen)
        const image = <NewsPicture name={picture} isAtBottom={place.isTopGradient} />
        const card = { title, text, titleButton, methodButton: () => methodButton() }
        return <NewsCard key={title} image={image} {...place} {...card} />
      })}
    />
  )
}

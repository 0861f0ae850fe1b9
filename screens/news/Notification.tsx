import type { SceneProps } from '@/core/router'
import { PopupImage } from '@/ui/popups/PopupImage'
import { NewsCard } from './NewsCard'
import { StoryPlayer } from './story/StoryPlayer'

/** A notification of the exchange that fills the screen. */
export function Notification({ data, onPress }: SceneProps['notification']) {
  const { title, text, button } = data
  const { url, ...place } = typeof data.image === 'object' ? data.image : { url: data.image }
  const image = url ? <PopupImage source={url} height="100%" isWhole /> : undefined
  const words = { title, text, titleButton: button?.text, methodButton: onPress }
  return <StoryPlayer name={title || text} content={[<NewsCard key="slide" image={image} {...place} {...words} />]} />
}

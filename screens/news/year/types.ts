import type { ReactElement } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import type { SlideInfo } from '@/core/sharing/shareSlide'
import type { StoryImage } from '../story/StoryPicture'

interface CardImage extends StoryImage {
  /** It stays with its card, while the others move at their own pace. */
  withoutParalax?: boolean
}

/** One thing on a card: the first of the fields that it has decides what is drawn. */
export interface StoryCardItem {
  content?: ReactElement
  title?: string
  /** A text on a panel; panels that belong together say which is the first and which the last. */
  textWithBlock?: string
  first?: boolean
  last?: boolean
  text?: string
  topMargin?: number
  bigText?: string
  boldText?: string
  style?: StyleProp<TextStyle>
  backImage?: StoryImage
  /** Pictures behind the texts. */
  images?: readonly CardImage[]
  /** Adds a bar at the foot that shares the card as a picture. */
  share?: SlideInfo
}

export type StoryCard = readonly StoryCardItem[]

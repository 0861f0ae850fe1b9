import type { ComponentType } from 'react'
import type { ImageStyle } from 'react-native'

export interface PictureProps {
  /** Its address. */
  source: string
  style: ImageStyle
  onError?: () => void
}

/** A picture that fills its place, cut where its shape differs. Screen readers pass it by. */
export type Picture = ComponentType<PictureProps>

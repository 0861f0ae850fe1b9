import type { ComponentType } from 'react'
import type { ImageStyle } from 'react-native'

export interface PictureProps {
  /** Its address. */
  source: string
  style: ImageStyle
  /** Scaled down until all of it can be seen, in place of cut to the shape of its place. */
  isWhole?: boolean
  /** Called when all of it is shown. */
  onLoad?: () => void
  onError?: () => void
}

/** A picture that fills its place. Screen readers pass it by. */
export type Picture = ComponentType<PictureProps>

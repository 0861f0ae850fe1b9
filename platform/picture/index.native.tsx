import { Image } from 'expo-image'
import type { Picture as Draw } from './types'

export const Picture: Draw = ({ source, isWhole, onLoad, ...picture }) => (
  <Image
    {...picture}
    source={source}
    onDisplay={onLoad}
    accessibilityLabel=""
    recyclingKey={source}
    contentFit={isWhole ? 'contain' : 'cover'}
  />
)

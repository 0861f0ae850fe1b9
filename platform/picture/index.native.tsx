import { Image } from 'expo-image'
import type { Picture as Draw } from './types'

export const Picture: Draw = ({ source, isWhole, ...picture }) => (
  <Image
    {...picture}
    source={source}
    accessibilityLabel=""
    recyclingKey={source}
    contentFit={isWhole ? 'contain' : 'cover'}
  />
)

import { Image } from 'expo-image'
import type { Picture as Draw } from './types'

export const Picture: Draw = ({ source, style, onError }) => (
  <Image source={source} accessibilityLabel="" recyclingKey={source} style={style} onError={onError} />
)

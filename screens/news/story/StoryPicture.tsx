import { Image, StyleSheet, type ImageSourcePropType } from 'react-native'
import { MovingView } from '@/platform/motion'
import type { Moving } from '@/platform/motion/types'

export interface StoryImage {
  image: ImageSourcePropType
  width: number
  height: number
}

/** A picture behind the words, which may move at its own pace. */
export const StoryPicture = ({ image, width, height, x }: StoryImage & { x?: Moving }) => (
  <MovingView x={x} style={styles.picture}>
    <Image source={image} resizeMode="contain" style={{ width, height }} />
  </MovingView>
)

const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, left: 0 } })

/*
 * Draws a grey box with an icon beside its content, and the pictures that can stand in that
 * content. Both take their distances from the theme's GrayBoxIcon, and a picture is looked up in
 * grayBoxImages by its name, the colour scheme and the look.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageProps } from 'react-native'
import { look } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { grayBoxImages, type GrayBoxImageName } from './grayBoxImages'

const DEFAULT_HEIGHT = { height: 212 }

/** Explains a feature that is not available: an icon at the left, the content beside it. */
export function GrayBoxIcon({ icon, children }: { icon?: Icon; children?: ReactNode }) {
  const { GrayBoxIcon: theme } = useTheme()
  const styles = useStyles(makeStyles)
  // The icon's own size wins over 30, and its colour over the theme's. It is placed absolutely and
  // takes no room, so the left padding of the content makes the place for it, and stays without an
  // icon.
  return (
    <View style={styles.box}>
      {icon && (
        <View style={styles.icon}>
          <IconBLK size={30} {...icon} color={icon.color ?? theme.iconColor} />
        </View>
      )}
      <View style={styles.content}>{children}</View>
    </View>
  )
}

interface GrayBoxImageProps extends Omit<ImageProps, 'source'> {
  sourceName: GrayBoxImageName
  /**
   * Counts only together with originalHeight: 300 by 150 gives a ratio of 2, so a picture 200 wide
   * is 100 high. If either is missing or 0, the height is 212.
   */
  originalWidth?: number
  originalHeight?: number
}

/** An illustration as wide as the text of its grey box. */
export function GrayBoxImage({ sourceName, originalWidth, originalHeight, style, ...image }: GrayBoxImageProps) {
  const { colorScheme, GrayBoxIcon: theme } = useTheme()
  // An image takes the height of its file unless another one is given.
  const height =
    originalWidth && originalHeight
      ? ({ height: 'auto', aspectRatio: originalWidth / originalHeight } as const)
      : DEFAULT_HEIGHT

  return (
    <Image
      alt=""
      {...image}
      source={grayBoxImages[`${sourceName}_${colorScheme}_${look}`]}
      style={[{ width: '100%', marginVertical: theme.paddingTopBottom }, height, style]}
    />
  )
}

const makeStyles = ({ GrayBoxIcon: theme }: Theme) =>
  StyleSheet.create({
    box: {
      marginHorizontal: theme.padding,
      marginVertical: theme.paddingTopBottom,
      paddingHorizontal: theme.padding,
      paddingVertical: theme.paddingTopBottom,
      borderRadius: theme.borderRadius,
      backgroundColor: theme.backgroundColor,
    },
    icon: { position: 'absolute', top: theme.padding, left: theme.padding, zIndex: 10 },
    content: { paddingLeft: theme.paddingTextLeft },
  })

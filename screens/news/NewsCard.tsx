import { LinearGradient } from 'expo-linear-gradient'
import type { ReactElement } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { isIos } from '@/platform/look'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'

/** A slide can't scroll: bigger texts would run out of it. */
const fits = limitText(1.4)

export interface NewsCardProps {
  /** Fills its place, which is as wide as the screen. */
  image?: ReactElement
  /** Only their ratio counts; without both the picture is a square. */
  imageWidth?: number
  imageHeight?: number
  title?: string
  text?: string
  titleButton?: string
  methodButton?: () => void
  /** The picture stands on the texts and fades at its top, in place of fading into them. */
  isTopGradient?: boolean
  /** It fades at both ends. */
  isDoubleGradient?: boolean
  /** Where words without a button stand: at the left, at the right, or else in the middle. */
  leftPos?: boolean
  rightPos?: boolean
}

/** One slide of a story: a picture that fades into the page, a few words, and a button at the foot. */
export function NewsCard({ image, imageWidth, imageHeight, isTopGradient, isDoubleGradient, ...texts }: NewsCardProps) {
  const styles = useStyles(makeStyles)
  const { width, bottomInset } = useScreenSize()
  const hasNotch = isIos && bottomInset > 0
  const picture = (
    <View style={{ width, height: width * (imageWidth && imageHeight ? imageHeight / imageWidth : 1) }}>{image}</View>
  )

  if (!texts.title && !texts.text && !texts.titleButton) return <View style={styles.centred}>{picture}</View>

  const strip = hasNotch ? 104 : 80
  return (
    <View style={styles.card}>
      {isTopGradient ? picture : <View style={[styles.behind, { top: strip }]}>{picture}</View>}
      {(isTopGradient || isDoubleGradient) && <TopFade height={strip} hasNotch={hasNotch} />}
      {!isTopGradient && <BottomFade hasNotch={hasNotch} />}
      <Words {...texts} hasNotch={hasNotch} />
    </View>
  )
}

const fadeHeight = (hasNotch: boolean) => (isIos && !hasNotch ? 110 : 145)

/** Keeps the head of the story readable. */
function TopFade({ height, hasNotch }: { height: number; hasNotch: boolean }) {
  const { NewsCard: theme } = useTheme()
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.top}>
      <View style={{ height, backgroundColor: theme.backgroundOpacityFull }} />
      <LinearGradient
        colors={[theme.backgroundOpacityFull, theme.backgroundOpacity]}
        style={{ height: fadeHeight(hasNotch) }}
      />
    </View>
  )
}

/** The picture shows through what the texts leave free, and is gone where they begin. */
function BottomFade({ hasNotch }: { hasNotch: boolean }) {
  const { NewsCard: theme } = useTheme()
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.free}>
      <LinearGradient
        colors={[theme.backgroundOpacity, theme.backgroundOpacityMiddle, theme.backgroundOpacityFull]}
        style={{ height: fadeHeight(hasNotch) }}
      />
    </View>
  )
}

type WordsProps = Omit<NewsCardProps, `image${string}` | `is${string}`> & { hasNotch: boolean }

function Words({ title, text, titleButton, methodButton, leftPos, rightPos, hasNotch }: WordsProps) {
  const styles = useStyles(makeStyles)
  const { isSmallScreen } = useScreenSize()
  const side = leftPos ? 'flex-start' : rightPos ? 'flex-end' : 'center'
  return (
    <View style={[styles.words, hasNotch && styles.wordsOverNotch]}>
      <View style={{ alignSelf: titleButton ? 'stretch' : side }}>
        {!!title && (
          <Text role="heading" {...fits} style={[styles.title, isSmallScreen && styles.smallTitle]}>
            {title}
          </Text>
        )}
        {!!text && (
          <Text {...fits} style={[styles.text, isSmallScreen && styles.smallText]}>
            {text}
          </Text>
        )}
      </View>
      {!!titleButton && (
        <Pressable
          role="button"
          testID="story_button"
          onPress={methodButton}
          style={({ pressed }) => [styles.button, hasNotch && styles.buttonOverNotch, pressed && styles.pressed]}
        >
          <Text numberOfLines={1} {...fits} style={[styles.caption, isSmallScreen && styles.smallText]}>
            {titleButton}
          </Text>
        </Pressable>
      )}
    </View>
  )
}

const makeStyles = ({ colors, constants, NewsCard: theme }: Theme) =>
  StyleSheet.create({
    card: { flex: 1, justifyContent: 'flex-end' },
    centred: { flex: 1, justifyContent: 'center' },
    behind: { position: 'absolute', left: 0 },
    top: { position: 'absolute', top: 0, left: 0, right: 0 },
    free: { flex: 1, justifyContent: 'flex-end' },
    words: { paddingTop: 12, backgroundColor: colors.BACKGROUND },
    wordsOverNotch: { paddingTop: 50 },
    title: {
      ...theme.fontTitle,
      marginHorizontal: 2 * constants.containerPadding,
      color: theme.colorText,
      fontSize: constants.fonSize20,
      lineHeight: 28,
    },
    smallTitle: { marginHorizontal: constants.containerPadding, fontSize: constants.fonSize18 },
    text: {
      ...theme.fontText,
      marginTop: 8,
      marginBottom: 48,
      marginHorizontal: 2 * constants.containerPadding,
      color: theme.colorText,
      fontSize: constants.fonSize16,
      lineHeight: 22,
    },
    smallText: { marginHorizontal: constants.containerPadding, fontSize: constants.fonSize14 },
    button: { minHeight: 60, paddingVertical: 18, alignItems: 'center', backgroundColor: theme.backgroundButton },
    buttonOverNotch: { minHeight: 94 },
    pressed: { opacity: 0.5 },
    caption: {
      ...theme.fontButton,
      marginHorizontal: 2 * constants.containerPadding,
      color: theme.colorText,
      fontSize: constants.fonSize16,
      lineHeight: 22,
    },
  })

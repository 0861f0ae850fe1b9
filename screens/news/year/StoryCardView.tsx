import { Fragment } from 'react'
import { StyleSheet, Text, View, type Animated } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useScreenSize } from '@/ui/useScreenSize'
import { StoryPicture } from '../story/StoryPicture'
import { backImageShift, pictureShift, type Shift } from './parallax'
import { SharingBar } from './SharingBar'
import type { StoryCard, StoryCardItem } from './types'

/** How the pictures of a story move along with it. */
export interface Paralax {
  /** How far the story has moved, in points. */
  position: Animated.Value
  /** How far the pictures stay behind from one card to the next. */
  step: number
  /** How many cards there are. */
  count: number
}

interface StoryCardViewProps {
  items: StoryCard
  /** Its place in the story. */
  number: number
  /** Without it the pictures stay where they are. */
  paralax?: Paralax
}

/** A card of the year's story: texts and panels, pictures that move at their own pace, and a bar to share it. */
export function StoryCardView({ items, number, paralax }: StoryCardViewProps) {
  const styles = useStyles(makeStyles)
  const { width, bottomInset } = useScreenSize()
  const hasNotch = isIos && bottomInset > 0
  const move = (find: (paralax: Paralax) => Shift) => {
    if (!paralax) return undefined
    const { inputRange, outputRange } = find(paralax)
    return paralax.position.interpolate({ inputRange: inputRange.map(place => place * width), outputRange })
  }
  return (
    <View style={styles.card}>
      {items.map(({ images, backImage }, index) => (
        <Fragment key={index}>
          {backImage && (
            <StoryPicture {...backImage} x={move(({ count, step }) => backImageShift(number, count, step))} />
          )}
          {images?.map(({ withoutParalax, ...image }, place) => (
            <StoryPicture
              key={place}
              {...image}
              x={withoutParalax ? undefined : move(({ step }) => pictureShift(number, step))}
            />
          ))}
        </Fragment>
      ))}
      <View style={[styles.texts, hasNotch && styles.belowNotch]}>
        {items.map((item, index) => (
          <Item key={index} item={item} previous={items[index - 1]} />
        ))}
      </View>
      {items.map(({ share }, index) => share && <SharingBar key={index} info={share} />)}
    </View>
  )
}

function Item({ item, previous }: { item: StoryCardItem; previous?: StoryCardItem }) {
  const { StatisticSwiper: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const { isSmallScreen } = useScreenSize()
  const padding = usePadding()
  const plain = [styles.text, isSmallScreen && styles.smallText, { marginBottom: padding(theme.margitText) }]

  if (item.content) return item.content
  if (item.title) {
    const below = { marginBottom: padding(theme.margitTitle) }
    return <Text style={[styles.title, isSmallScreen && styles.smallTitle, below, item.style]}>{item.title}</Text>
  }
  if (item.textWithBlock) {
    const corner = (isOuter?: boolean) => (isOuter ? (isSmallScreen ? 18 : 24) : 8)
    const [top, bottom] = [corner(item.first), corner(item.last)]
    const panel = {
      marginTop: item.first && previous && !previous.title ? padding(theme.marginInfoBlock) : 0,
      marginBottom: item.last ? padding(theme.marginInfoBlock) : theme.littleMarginInfoBlock,
      padding: isSmallScreen ? 12 : 16,
      borderTopLeftRadius: top,
      borderTopRightRadius: top,
      borderBottomLeftRadius: bottom,
      borderBottomRightRadius: bottom,
    }
    return (
      <View style={[styles.panel, panel]}>
        <Text style={plain}>{item.textWithBlock}</Text>
      </View>
    )
  }
  if (item.text) return <Text style={[plain, { marginTop: item.topMargin }]}>{item.text}</Text>
  if (item.bigText) {
    return <Text style={[plain, styles.big, isSmallScreen && styles.smallBig, item.style]}>{item.bigText}</Text>
  }
  return item.boldText ? <Text style={[plain, styles.bold]}>{item.boldText}</Text> : null
}

const BIG_HEIGHT = 650

/** Low screens have less room between the texts. */
function usePadding() {
  const { height, isSmallScreen } = useScreenSize()
  const share = height > BIG_HEIGHT ? 1 : isSmallScreen ? 0.5 : height / BIG_HEIGHT
  return (value: number) => value * share
}

const makeStyles = ({ constants, StatisticSwiper: theme }: Theme) =>
  StyleSheet.create({
    card: { flex: 1 },
    texts: { flex: 1, alignItems: 'flex-start', paddingTop: 80, paddingHorizontal: constants.contentPaddingLarge },
    belowNotch: { paddingTop: 140 },
    title: { ...constants.fontBlack, color: theme.colorText, fontSize: constants.fonSize34 },
    smallTitle: { fontSize: constants.fonSize28 },
    text: { ...constants.fontNormal, color: theme.colorText, fontSize: constants.fonSize16, lineHeight: 22 },
    smallText: { fontSize: constants.fonSize12, lineHeight: 18 },
    bold: constants.fontBold,
    big: { ...constants.fontBlack, fontSize: constants.fonSize20, lineHeight: 28 },
    smallBig: { fontSize: constants.fonSize14, lineHeight: 24 },
    panel: { alignSelf: 'stretch', backgroundColor: theme.backgroundColorInfoBlock },
  })

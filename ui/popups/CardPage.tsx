import { memo, type ReactElement } from 'react'
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { platform } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ErrorBoundary } from '../ErrorBoundary'
import { FailureView } from '../pages/FailureView'
import type { SwiperCardProps } from './swiperCardProps'
import type { SheetDrag } from './useSheetDrag'

/** Points a millisecond. */
const FLICK_SPEED = 0.5
/** The round light of a pressed button reaches so far above the content. */
const BUTTON_ROOM = 10

/** A card beside the one in view can be neither heard nor reached by key. */
const outOfReach: object = { 'aria-hidden': true, inert: true }

interface CardProps<Card> {
  /** Its place in the row, counted from the card that was shown first. */
  number: number
  card?: Card
  content: SwiperCardProps<Card>['content']
  /** Free space at the foot of the card. */
  bottom: number
  drag: SheetDrag
}

interface CardPageProps<Card> extends CardProps<Card> {
  isShown: boolean
  width: number
  /** With the gap to the next card. */
  pageWidth: number
}

/** The place of one card on the sheet. */
export function CardPage<Card>({ isShown, width, pageWidth, ...card }: CardPageProps<Card>) {
  const styles = useStyles(makeStyles)
  return (
    <View
      {...(isShown ? undefined : outOfReach)}
      testID={isShown ? 'swiper-shown' : undefined}
      pointerEvents="box-none"
      style={[styles.page, { left: card.number * pageWidth, width }]}
    >
      <CardBody {...card} />
    </View>
  )
}

/** Drawn once: a card has no part in what happens to the sheet. One that is too high for its place scrolls. */
const CardBody = memo(function CardBody<Card>({ number, card, content, bottom, drag }: CardProps<Card>) {
  const styles = useStyles(makeStyles)

  /** Android leaves a quick flick to the scroll view, even where that can't scroll any further. */
  function takeFlick({ nativeEvent: { contentOffset, velocity } }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (platform === 'android' && contentOffset.y <= 0 && (velocity?.y ?? 0) > FLICK_SPEED) drag.close()
  }

  return (
    // A tap on the card is none beside it.
    <View onStartShouldSetResponder={() => true} style={styles.card}>
      <View onStartShouldSetResponderCapture={drag.takeHandle} style={styles.top}>
        <View style={styles.handle} />
      </View>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => drag.noteScroll(number, nativeEvent.contentOffset.y)}
        onScrollEndDrag={takeFlick}
        style={styles.content}
        contentContainerStyle={{ paddingTop: BUTTON_ROOM, paddingBottom: bottom }}
      >
        <ErrorBoundary failed={retry => <FailureView isInList failure="refused" onRetry={retry} />}>
          <CardContent card={card} content={content} />
        </ErrorBoundary>
      </ScrollView>
    </View>
  )
}) as <Card>(props: CardProps<Card>) => ReactElement

const CardContent = <Card,>({ card, content }: Pick<CardProps<Card>, 'card' | 'content'>) =>
  typeof content === 'function' ? card && content(card) : content

const makeStyles = ({ SwiperCard: theme }: Theme) =>
  StyleSheet.create({
    page: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'flex-end' },
    card: {
      flexShrink: 1,
      borderTopLeftRadius: theme.borderRadius,
      borderTopRightRadius: theme.borderRadius,
      overflow: 'hidden',
      backgroundColor: theme.backgroundColor,
    },
    top: { zIndex: 1, height: 30, marginBottom: -BUTTON_ROOM, alignItems: 'center' },
    handle: {
      width: 32,
      height: 4,
      marginTop: 12,
      borderRadius: 3,
      backgroundColor: theme.draggableIconBackgroundColor,
    },
    content: { flexGrow: 0 },
  })

import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { platform } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

/** Points a millisecond. */
const FLICK_SPEED = 0.5

/** A card beside the one in view can be neither heard nor reached by key. */
const outOfReach: object = { 'aria-hidden': true, inert: true }

interface CardPageProps {
  left: number
  width: number
  /** Free space at the foot of the card. */
  bottom: number
  isShown: boolean
  onScroll: (offset: number) => void
  onFlickDown: () => void
  children: ReactNode
}

/** The place of one card on the sheet. A card that is too high for it scrolls. */
export function CardPage({ left, width, bottom, isShown, onScroll, onFlickDown, children }: CardPageProps) {
  const styles = useStyles(makeStyles)

  /** Android leaves a quick flick to the scroll view, even where that can't scroll any further. */
  function takeFlick({ nativeEvent: { contentOffset, velocity } }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (platform === 'android' && contentOffset.y <= 0 && (velocity?.y ?? 0) > FLICK_SPEED) onFlickDown()
  }

  return (
    <View {...(isShown ? undefined : outOfReach)} pointerEvents="box-none" style={[styles.page, { left, width }]}>
      <View
        testID={isShown ? 'swiper-shown' : undefined}
        onStartShouldSetResponder={() => true} // a tap on the card is none beside it
        style={styles.card}
      >
        <View style={styles.top}>
          <View style={styles.handle} />
        </View>
        <ScrollView
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
          onScrollEndDrag={takeFlick}
          style={styles.content}
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          {children}
        </ScrollView>
      </View>
    </View>
  )
}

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
    top: { height: 30, alignItems: 'center' },
    handle: {
      width: 32,
      height: 4,
      marginTop: 12,
      borderRadius: 3,
      backgroundColor: theme.draggableIconBackgroundColor,
    },
    content: { flexGrow: 0 },
  })

import { useEffect, useRef, useState, type ReactNode } from 'react'
import {
  Animated,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { nativeDriver } from '@/platform/nativeDriver'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SwiperPagination } from '@/ui/SwiperPagination'
import { useScreenSize } from '@/ui/useScreenSize'
import { WhiteButton } from '@/ui/WhiteButton'
import { DefaultLogin } from '../DefaultLogin'
import { OnboardingCard, type OnboardingCardProps } from './OnboardingCard'

const HAND_OVER_MS = 250
const REPORT_DELAY_MS = 1000

interface BookSwiperCardProps {
  data: readonly OnboardingCardProps[]
  onboardingUpdateFunction: () => void
}

/** Cards that are turned like the pages of a book; behind the last one waits the sign-in. */
export function BookSwiperCard({ data, onboardingUpdateFunction }: BookSwiperCardProps) {
  const [isOver, setOver] = useState(false)
  const [handOver] = useState(() => new Animated.Value(0))
  const scale = handOver.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] })

  function finish() {
    setOver(true)
    Animated.timing(handOver, { toValue: 1, duration: HAND_OVER_MS, useNativeDriver: nativeDriver }).start()
  }

  if (!isOver) return <Cards data={data} onFinish={finish} />
  return (
    <Animated.View style={[styles.fill, { opacity: handOver, transform: [{ scale }] }]}>
      <DefaultLogin isOnboarding onboardingUpdateFunction={onboardingUpdateFunction} />
    </Animated.View>
  )
}

function Cards({ data, onFinish }: { data: readonly OnboardingCardProps[]; onFinish: () => void }) {
  const texts = useTexts()
  const themed = useStyles(makeStyles)
  const { width, isSmallScreen, bottomInset } = useScreenSize()
  const strip = useRef<ScrollView>(null)
  const [offset] = useState(() => new Animated.Value(0))
  const [page, setPage] = useState(0)
  useProgressReports(page)

  const isLast = page === data.length - 1
  const followScroll = Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
    useNativeDriver: nativeDriver,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setPage(Math.round(nativeEvent.contentOffset.x / width)),
  })
  return (
    <View style={[styles.fill, themed.page, { paddingBottom: bottomInset && 14 }]}>
      <View style={styles.fill}>
        {data
          .map((card, index) => (
            <Leaf key={card.title} index={index} offset={offset} isShown={index === page}>
              <OnboardingCard {...card} />
            </Leaf>
          ))
          .reverse()}
        {/* Only takes the swipes: the cards move in their own ways. */}
        <Animated.ScrollView
          ref={strip}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={followScroll}
          testID="Onboarding Cards"
          style={StyleSheet.absoluteFill}
        >
          {data.map(card => (
            <View key={card.title} style={{ width }} />
          ))}
        </Animated.ScrollView>
      </View>
      <View style={styles.dots}>
        <SwiperPagination
          animatedValue={offset}
          count={data.length}
          snapToInterval={width}
          colorRound={themed.dot.color}
          containerStyle={styles.dots}
        />
      </View>
      <View style={[themed.button, isSmallScreen && themed.smallButton]}>
        <WhiteButton
          text={isLast ? texts.LOGIN_ENTER : texts.LOGIN_ENTER_MORE}
          testID="Onboarding Next"
          onPress={() => (isLast ? onFinish() : strip.current?.scrollTo({ x: (page + 1) * width }))}
        />
      </View>
    </View>
  )
}

/** Reports how far the user has come. */
function useProgressReports(page: number) {
  const [furthest, setFurthest] = useState(page)
  if (page > furthest) setFurthest(page)

  useEffect(() => {
    const timer = setTimeout(() => analyticsEvent('onboarding', 'num_onboard', furthest + 1), REPORT_DELAY_MS)
    return () => clearTimeout(timer)
  }, [furthest])
}

interface LeafProps {
  index: number
  /** How far the cards have been swiped. */
  offset: Animated.Value
  isShown: boolean
  children: ReactNode
}

/** A card is drawn away to the left; the next one lies beneath it already, and grows meanwhile. */
function Leaf({ index, offset, isShown, children }: LeafProps) {
  const themed = useStyles(makeStyles)
  const { width } = useScreenSize()
  const during = (turn: number, from: number, to: number) =>
    offset.interpolate({
      inputRange: [(turn - 1) * width, turn * width],
      outputRange: [from, to],
      extrapolate: 'clamp',
    })

  const translateX = during(index + 1, 0, -1.1 * width)
  const coming = { opacity: during(index, 0, 1), transform: [{ scale: during(index, 0.7, 1) }] }
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[StyleSheet.absoluteFill, themed.page, { transform: [{ translateX }] }]}
    >
      <Animated.View style={[styles.fill, coming]}>{children}</Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dots: { height: 30 },
})

const makeStyles = ({ colors, constants, OnboardingCard: theme }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: theme.backgroundColor },
    dot: { color: colors.MAIN },
    button: { height: 70, paddingHorizontal: 2 * constants.containerPadding },
    smallButton: { paddingHorizontal: constants.containerPadding },
  })

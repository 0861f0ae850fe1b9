import { useEffect, useRef, useState } from 'react'
import {
  Animated,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { FollowedScrollView, nativeDriver } from '@/platform/motion'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SwiperPagination } from '@/ui/buttons/SwiperPagination'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { useScreenSize } from '@/ui/useScreenSize'
import { Leaf } from './Leaf'
import { OnboardingCard, type OnboardingCardProps } from './OnboardingCard'

const REPORT_DELAY_MS = 1000

/** Cards that are turned like the pages of a book, by swiping or with the button. */
export function Cards({ data, onFinish }: { data: readonly OnboardingCardProps[]; onFinish: () => void }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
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
    <View style={[styles.fill, styles.page, { paddingBottom: bottomInset && 14 }]}>
      <View style={styles.fill}>
        {data
          .map((card, index) => (
            <Leaf key={card.title} index={index} offset={offset} isShown={index === page}>
              <OnboardingCard {...card} />
            </Leaf>
          ))
          .reverse()}
        {/* Only takes the swipes: the cards move in their own ways. */}
        <FollowedScrollView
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
        </FollowedScrollView>
      </View>
      <View style={styles.dots}>
        <SwiperPagination
          animatedValue={offset}
          count={data.length}
          snapToInterval={width}
          colorRound={styles.dot.color}
          containerStyle={styles.dots}
        />
      </View>
      <View style={[styles.button, isSmallScreen && styles.smallButton]}>
        <WhiteButton
          text={isLast ? texts.LOGIN_ENTER : texts.LOGIN_ENTER_MORE}
          testID="Onboarding Next"
          step={page}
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

const makeStyles = ({ colors, constants, OnboardingCard: theme }: Theme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    page: { backgroundColor: theme.backgroundColor },
    dots: { height: 30 },
    dot: { color: colors.MAIN },
    button: { height: 70, paddingHorizontal: 2 * constants.containerPadding },
    smallButton: { paddingHorizontal: constants.containerPadding },
  })

import { useLayoutEffect, useRef, useState } from 'react'
import {
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { adjust } from '@/platform/press'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'

const ROW_HEIGHT = 40
/** Rows above and below the chosen one. */
const AROUND = 2
const FRAME_MS = 16

interface WheelProps {
  /** It shows the numbers from 0 up to this one, without it. */
  count: number
  first: number
  onChoose: (value: number) => void
  name: string
  /** What a screen reader says of the choice. */
  spoken: string
  testID: string
}

/** Numbers that roll under a finger, the mouse or its wheel; the one in the middle is chosen. */
export function Wheel({ count, first, onChoose, name, spoken, testID }: WheelProps) {
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize()
  const height = ROW_HEIGHT * fontScale
  const scrollView = useRef<ScrollView>(null)
  const [chosen, setChosen] = useState(first)
  /** Where the wheel was last told to go; a finger takes it elsewhere. */
  const [goal, setGoal] = useState({ value: first, animated: false })

  useLayoutEffect(
    () => scrollView.current?.scrollTo({ y: goal.value * height, animated: goal.animated }),
    [goal, height],
  )

  function choose(wanted: number) {
    const value = Math.min(Math.max(wanted, 0), count - 1)
    if (value === chosen) return
    setChosen(value)
    onChoose(value)
  }

  function step(by: 1 | -1) {
    const value = (chosen + by + count) % count
    choose(value)
    setGoal({ value, animated: false }) // or the next key would count from a row on the way
  }

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    choose(Math.round(nativeEvent.contentOffset.y / height))

  const blank = (key: string) => <View key={key} style={{ height }} />
  const blanks = (side: string) => Array.from({ length: AROUND }, (_, index) => blank(side + index))
  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-label={name}
      aria-valuemin={0}
      aria-valuemax={count - 1}
      aria-valuenow={chosen}
      aria-valuetext={spoken}
      testID={testID}
      {...adjust(step, 'vertical')}
      style={{ height: height * (2 * AROUND + 1) }}
    >
      <View style={[styles.middle, { top: height * AROUND, height }]} />
      <ScrollView
        ref={scrollView}
        tabIndex={-1}
        aria-hidden // the slider around it speaks and hears the keys
        pagingEnabled // in a browser the wheel comes to rest at a row, on phones the interval decides
        snapToInterval={height}
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentOffset={{ x: 0, y: first * height }}
        scrollEventThrottle={FRAME_MS}
        onScroll={follow}
      >
        {blanks('above')}
        {Array.from({ length: count }, (_, value) => (
          <Pressable
            key={value}
            tabIndex={-1}
            onPress={() => setGoal({ value, animated: true })}
            style={[styles.row, { height }]}
          >
            <Text style={[styles.number, value === chosen && styles.chosen]}>{twoDigits(value)}</Text>
          </Pressable>
        ))}
        {blanks('below')}
      </ScrollView>
    </View>
  )
}

export const twoDigits = (value: number) => String(value).padStart(2, '0')

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    middle: {
      position: 'absolute',
      left: 0,
      right: 0,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.MIST15,
    },
    row: { width: 72, alignItems: 'center', justifyContent: 'center' },
    number: { ...constants.fontNormal, color: colors.MIST30, fontSize: 20 },
    chosen: { ...constants.fontMedium, color: colors.TEXT, fontSize: 22 },
  })

import { BlurView } from 'expo-blur'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, StyleSheet, Text, View, type GestureResponderEvent } from 'react-native'
import { SHOW_BLACKBOX_TIME } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useSpokenNotice } from '@/platform/dialog'
import { isIos } from '@/platform/look'
import { nativeDriver } from '@/platform/motion'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconWithAddition } from '../icons/IconWithAddition'
import { useScreenSize } from '../useScreenSize'
import type { BlackBoxProps } from './types'

/** A short notice that something has been done. It goes by itself, or with a tap. */
export function BlackBox(props: BlackBoxProps) {
  const scene = useScene()
  const progress = useSchedule(props, scene.close)
  const spoken = useSpokenNotice(props.text)
  const tap = {
    onStartShouldSetResponder: () => true,
    onResponderRelease(event: GestureResponderEvent) {
      event.preventDefault() // a browser would click on what comes to light
      scene.close()
    },
  }
  const Notice = isIos ? Box : Bar

  return (
    <View {...spoken} {...(!isIos && tap)} testID="notice" style={StyleSheet.absoluteFill}>
      <Notice {...props} progress={progress} tap={tap} />
    </View>
  )
}

/** Shows the notice for its time. A notice that is gone earlier takes the rest of its schedule with it. */
function useSchedule({ currentScene, closeAction }: BlackBoxProps, close: () => void) {
  const [progress] = useState(() => new Animated.Value(0))
  const hasJumped = useRef(false)

  function end() {
    close()
    if (!currentScene) return
    hasJumped.current = true
    SceneRouter.jump(currentScene)
  }

  const start = useEffectEvent(() => {
    const [wait, enter, leave] = isIos ? [300, 250, 300] : [400, 900, 500]
    const move = (toValue: number, duration: number, delay: number) =>
      Animated.timing(progress, { toValue, duration, delay, useNativeDriver: nativeDriver })
    const schedule = Animated.sequence([move(1, enter, wait), move(2, leave, SHOW_BLACKBOX_TIME)])
    schedule.start(({ finished }) => finished && end())
    return schedule
  })

  const tellClosed = useEffectEvent(() => !hasJumped.current && closeAction?.())

  useEffect(() => {
    const schedule = start()
    return () => {
      schedule.stop()
      tellClosed()
    }
  }, [])

  return progress
}

interface NoticeProps extends BlackBoxProps {
  /** 0 before the notice, 1 while it is shown, 2 after it. */
  progress: Animated.Value
  tap: object
}

/** The iOS look: a box in the middle of the screen. */
function Box({ text, iconName, addition, progress, tap }: NoticeProps) {
  const styles = useStyles(makeStyles)
  const { BlackBox: theme } = useTheme()
  const { width, fontScale } = useScreenSize()
  const opacity = progress.interpolate({ inputRange: [0, 1, 2], outputRange: [0, 1, 0] })

  return (
    <Animated.View style={[styles.middle, { opacity }]}>
      <View {...tap} style={[styles.box, { width: Math.min(theme.boxWidth * fontScale, width - 32) }]}>
        <BlurView tint={theme.blur.type} intensity={10 * theme.blur.amount} style={StyleSheet.absoluteFill} />
        <View style={styles.content}>
          {iconName && (
            <IconWithAddition
              mainIcon={{ name: iconName, color: theme.iconColor }}
              addition={addition}
              rimColor="transparent" // the box lets the page through: its colour twice would be a dark ring
            />
          )}
          <Text style={[styles.text, styles.centred]}>{text}</Text>
        </View>
      </View>
    </Animated.View>
  )
}

/** The Android look: a bar that bounces in at the foot of the screen. */
function Bar({ text, isTabBar, progress }: NoticeProps) {
  const styles = useStyles(makeStyles)
  const { TabBar } = useTheme()
  const { bottomInset } = useScreenSize()
  const translateY = progress.interpolate({
    inputRange: [0, 0.5, 0.8, 1, 2],
    outputRange: [200, -18, -8, -10, 100],
  })

  return (
    <View style={[styles.area, { bottom: bottomInset + (isTabBar ? TabBar.height : 0) }]}>
      <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>
        <Text style={styles.text}>{text}</Text>
      </Animated.View>
    </View>
  )
}

const makeStyles = ({ BlackBox: theme }: Theme) =>
  StyleSheet.create({
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    box: { borderRadius: theme.borderRadius, overflow: 'hidden' },
    content: {
      alignItems: 'center',
      gap: 20,
      paddingVertical: theme.paddingTopBottom,
      paddingHorizontal: 30,
      backgroundColor: theme.backgroundColor,
    },
    area: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
    bar: {
      marginHorizontal: 8,
      paddingVertical: theme.paddingTopBottom,
      paddingHorizontal: 16,
      borderRadius: theme.borderRadius,
      backgroundColor: theme.backgroundColor,
    },
    text: { ...theme.fontStyles, color: theme.color, fontSize: theme.fontSize, lineHeight: 24 },
    centred: { textAlign: 'center' },
  })

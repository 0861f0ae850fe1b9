import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, type LayoutRectangle } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'

/** So many tabs are equally wide where their titles allow it; others take what they need, and the row may scroll. */
const MOST_EQUAL_TABS = isIos ? 2 : 3

export interface Tab<Key extends string> {
  key: Key
  title: string
  testID?: string
}

interface TabSwitcherProps<Key extends string> {
  tabs: readonly Tab<Key>[]
  /** The tab that is marked: at first, or for as long as it is under `externalControl`. */
  active?: Key
  onPress?: (key: Key) => void
  /** A tap is only reported. */
  externalControl?: boolean
}

/** A row of tabs for two or three views of one screen. */
export function TabSwitcher<Key extends string>({ tabs, active, onPress, externalControl }: TabSwitcherProps<Key>) {
  const styles = useStyles(makeStyles)
  const [chosen, setChosen] = useState(active)
  const marked = externalControl ? active : chosen
  const [rowWidth, setRowWidth] = useState(useScreenSize().width)
  const { row, noteTab } = useRowAt(marked, rowWidth)

  const { paddingHorizontal, gap } = styles.content
  const sharedWidth = rowWidth - 2 * paddingHorizontal - gap * (tabs.length - 1)
  const words = `${rowWidth} ${tabs.map(({ title }) => title).join()}`
  const [tightWords, setTightWords] = useState('')
  const isTight = words === tightWords
  const minWidth = !isTight && tabs.length <= MOST_EQUAL_TABS ? sharedWidth / tabs.length : 0

  function choose(key: Key) {
    if (!externalControl) setChosen(key)
    onPress?.(key)
  }

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      onContentSizeChange={width => !isTight && width > rowWidth + 1 && setTightWords(words)}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {tabs.map(({ key, title, testID }) => {
        const isActive = key === marked
        const press = () => !isActive && choose(key)
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isActive}
            aria-label={title}
            testID={testID}
            onPress={press}
            onLayout={({ nativeEvent }) => noteTab(key, nativeEvent.layout)}
            style={({ pressed }) => [
              styles.tab,
              isTight && styles.tabTight,
              minWidth ? { minWidth, paddingHorizontal: 3 } : undefined,
              pressed && styles.tabPressed,
              isActive && styles.tabActive,
            ]}
          >
            {({ pressed }) => (
              <Text style={[styles.title, pressed && styles.titlePressed, isActive && styles.titleActive]}>
                {title}
              </Text>
            )}
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

/** Keeps the marked tab in sight. */
function useRowAt(marked: string | undefined, rowWidth: number) {
  const row = useRef<ScrollView>(null)
  const tabs = useRef(new Map<string, LayoutRectangle>())

  function show(tab: LayoutRectangle | undefined) {
    if (tab) row.current?.scrollTo({ x: Math.max(0, tab.x - (rowWidth - tab.width) / 2) })
  }
  const followMark = useEffectEvent((key = '') => show(tabs.current.get(key)))
  useEffect(() => followMark(marked), [marked])

  return {
    row,
    noteTab(key: string, tab: LayoutRectangle) {
      tabs.current.set(key, tab)
      if (key === marked) show(tab)
    },
  }
}

const makeStyles = ({ TabSwitcher: theme }: Theme) => {
  const look = isIos ? iosTab(theme) : androidTab(theme)
  return StyleSheet.create({
    row: { flexGrow: 0 },
    content: { flexGrow: 1, paddingHorizontal: theme.padding, gap: look.gap },
    tab: { alignItems: 'center', justifyContent: 'center', ...look.tab },
    tabTight: { flexGrow: 1, paddingHorizontal: 8 },
    tabPressed: { backgroundColor: theme.touchColor },
    tabActive: look.tabActive,
    title: { ...theme.fontStyle, fontSize: theme.fontSize, lineHeight: theme.lineHeight, ...look.title },
    titlePressed: look.titlePressed,
    titleActive: look.titleActive,
  })
}

type Section = Theme['TabSwitcher']

/** Words over a line. */
const androidTab = ({ AndroidTab: tab, activeColor, inactiveColor }: Section) =>
  ({
    gap: 0,
    tab: {
      minHeight: tab.height,
      paddingHorizontal: tab.padding,
      borderBottomWidth: tab.underlineWidth,
      borderBottomColor: inactiveColor,
    },
    tabActive: { borderBottomColor: activeColor },
    title: { color: tab.inactiveTextColor, textTransform: 'uppercase' },
    titlePressed: { color: tab.touchTextColor ?? tab.inactiveTextColor },
    titleActive: { color: tab.activeTextColor },
  }) as const

/** Rounded boxes. */
const iosTab = ({ IosTab: tab, activeColor, inactiveColor }: Section) =>
  ({
    gap: tab.gap,
    tab: {
      minHeight: tab.height,
      paddingVertical: 4,
      paddingHorizontal: tab.padding,
      borderRadius: 10,
      backgroundColor: inactiveColor,
    },
    tabActive: { backgroundColor: activeColor },
    title: { color: tab.inactiveTextColor, textTransform: tab.textTransform },
    titlePressed: { color: tab.touchTextColor ?? tab.inactiveTextColor },
    titleActive: { color: tab.activeTextColor },
  }) as const

import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useAppSelector } from '@/core/store/store'
import { capitalize } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'
import { Indicator } from '@/ui/surfaces/Indicator'
import { smallLabel } from '@/ui/texts/fittedText'
import { useScreenSize } from '@/ui/useScreenSize'
import type { TabInfo } from './tabs'

interface TabProps {
  tab: TabInfo
  focused: boolean
  tabsCount: number
  tabsIndex: number
  /** -1 while something lies over the bar: the keyboard passes it by. */
  tabIndex: 0 | -1
  onPress: () => void
}

/** One tab of the bar: its icon on a highlight while it is shown, else its icon and name. */
export function Tab({ tab, focused, tabsCount, tabsIndex, tabIndex, onPress }: TabProps) {
  const { Tab: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const title = capitalize(useTexts()[tab.title].toLowerCase())
  const width = useScreenSize().width / tabsCount
  const unseenNews = useAppSelector(state => (tab.root === 'settings' ? state.settings.newPage : 0))

  const isLast = tabsIndex === tabsCount - 1
  const highlightWidth = width - (tabsCount < 5 ? theme.focusedWidth / 1.25 : theme.focusedWidth)
  const isCentred = focused || !theme.haveFocus

  return (
    <Pressable
      role="tab"
      aria-selected={focused}
      aria-label={title}
      testID={`tab_${tab.root}`}
      tabIndex={tabIndex}
      onPress={onPress}
      style={[styles.tab, { width }]}
    >
      <View style={[styles.inner, tabsIndex === 0 && styles.firstInner, isLast && styles.lastInner]}>
        <View
          style={[styles.icon, isCentred && styles.centred, focused && [styles.highlight, { width: highlightWidth }]]}
        >
          <View>
            <IconBLK name={tab.icon} size={30} color={focused ? theme.iconActiveColor : theme.iconColor} />
            {unseenNews > 0 && (
              <View style={styles.badge}>
                <Indicator num={unseenNews} />
              </View>
            )}
          </View>
        </View>
        {!isCentred && (
          <Text key={title} {...smallLabel} style={[styles.label, { width }]}>
            {title}
          </Text>
        )}
      </View>
    </Pressable>
  )
}

const makeStyles = ({ Tab: theme }: Theme) => {
  const outerRadius = theme.borderRadiusOutside ?? theme.borderRadius
  return StyleSheet.create({
    tab: { minHeight: 60, backgroundColor: theme.backgroundColorBackground },
    inner: {
      flex: 1,
      alignItems: 'center',
      paddingTop: 5,
      paddingLeft: theme.paddingLeft,
      paddingRight: theme.paddingRight,
      backgroundColor: theme.backgroundColor,
    },
    firstInner: { borderTopLeftRadius: outerRadius },
    lastInner: { borderTopRightRadius: outerRadius },
    icon: { height: 50, alignItems: 'center', borderRadius: theme.borderRadius },
    centred: { justifyContent: 'center' },
    highlight: { backgroundColor: theme.backgroundColorActive },
    badge: { position: 'absolute', top: -4, right: -8, zIndex: 1 },
    label: {
      ...theme.fontStyles,
      position: 'absolute',
      bottom: 2,
      fontSize: theme.fontSize,
      lineHeight: 13,
      textAlign: 'center',
      color: theme.textColor,
    },
  })
}

import { StyleSheet, View } from 'react-native'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { useTheme } from '@/theme/useTheme'
import { tabBarStyle } from '@/ui/pages/tabBarStyle'
import { useScreenSize } from '@/ui/useScreenSize'
import { useIsOnTop, type Stacks } from './openScenes'
import { showTab } from './sceneNavigator'
import { sceneTable } from './sceneTable'
import { Tab } from './Tab'
import { findTab, type TabInfo } from './tabs'

/** The bar with the tabs, under the scenes that show it. */
export function TabBar({ stacks }: { stacks: Stacks }) {
  const { TabBar: theme } = useTheme()
  const { bottomInset } = useScreenSize()
  const scene = stacks.routes[stacks.index]?.state.routes.at(-1)
  const isReachable = useIsOnTop(scene?.key)
  if (!scene || !sceneTable[scene.name].showsTabBar) return null

  return (
    <View
      role="tablist"
      aria-hidden={!isReachable}
      style={[tabBarStyle(theme), styles.bar, { height: theme.height + bottomInset }]}
    >
      {stacks.routes.map(({ name }, index) => {
        const tab = findTab(name)
        const place = { tabsIndex: index, tabsCount: stacks.routes.length, focused: index === stacks.index }
        const tabIndex = isReachable ? 0 : -1
        return tab && <Tab key={name} tab={tab} {...place} tabIndex={tabIndex} onPress={() => press(tab)} />
      })}
    </View>
  )
}

/** It takes no room from the scenes: a list at its end would jump whenever one without the bar opens over it. */
const styles = StyleSheet.create({ bar: { position: 'absolute', bottom: 0, flexDirection: 'row' } })

function press({ stack, root }: TabInfo) {
  showTab(stack)
  analyticsEvent(`tab_${root}`)
  amplitudeEvent(`[navigation] tab ${root}`)
}

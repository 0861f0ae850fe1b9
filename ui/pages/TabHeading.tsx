import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isIos } from '@/platform/look'
import { TabSwitcher, type Tab } from '../buttons/TabSwitcher'
import { SpaceForMainHeaderWithoutStatus } from './Layout'
import { MainHeader } from './MainHeader'

interface TabHeadingProps<Key extends string> {
  title: string
  /** The views of the tab; a single one needs no switcher. */
  views?: readonly Tab<Key>[]
  shown?: Key
  onChoose?: (view: Key) => void
  rightIcon?: ReactNode
}

/** The big title at the top of a tab, and the way to the tab's other views. It scrolls with the content. */
export function TabHeading<Key extends string>(props: TabHeadingProps<Key>) {
  const { title, views = [], shown, onChoose, rightIcon } = props
  return (
    <>
      <View>
        <SpaceForMainHeaderWithoutStatus addHeight={isIos ? 22 : 20} />
        <MainHeader large withoutTopPadding title={title} rightIcon={rightIcon} />
      </View>
      {views.length > 1 && (
        <View style={styles.switcher}>
          <TabSwitcher tabs={views} active={shown} onPress={onChoose} externalControl />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({ switcher: { marginBottom: 16 } })

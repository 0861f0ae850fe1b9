import { BlurView } from 'expo-blur'
import { Fragment, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { colorWithOpacity } from '@/theme/colors'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { SingleClickContext, useSingleClick } from '../buttons/useSingleClick'
import { UniversalRow } from '../rows/UniversalRow'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { useScreenSize } from '../useScreenSize'
import { ActionRow } from './ActionRow'
import { ITEM_HEIGHT, placeMenu } from './placeMenu'
import type { IosDropDownProps } from './types'
import { useLightBox } from './useLightBox'

/** Of a row with two lines of text. */
const ROW_HEIGHT = 75

/** The menu of a list row: the screen steps back, the row stays in its place with the menu beside it. */
export function IosDropDown({ mainRow, paddingY, menu = [] }: IosDropDownProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { constants } = useTheme()
  const { width, height, bottomInset, fontScale } = useScreenSize()
  const clicks = useSingleClick()
  const { opacity, cancel, choose, screen } = useLightBox({
    name: typeof mainRow.leftText === 'string' ? mainRow.leftText : texts.SELECT,
    speed: 200,
    leavesSlowly: true,
    backgroundClick: () => cancel(),
  })

  const [rowHeight, setRowHeight] = useState(ROW_HEIGHT)
  const [menuHeight, setMenuHeight] = useState(menu.length * ITEM_HEIGHT * fontScale)
  // A high row may have begun just above the tab bar.
  const top = Math.min(paddingY, height - bottomInset - constants.containerPadding - rowHeight)
  const place = placeMenu(top, rowHeight, menuHeight, height)
  const between = (from: number, to: number) => opacity.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
  const growing = {
    opacity,
    transform: [
      { translateX: between(-width / 2, 0) },
      { translateY: between('top' in place ? -place.maxHeight / 2 : place.maxHeight / 2, 0) },
      { scale: opacity },
    ],
  }

  return (
    <View {...screen} style={[screen.style, StyleSheet.absoluteFill]}>
      <Background />
      <Animated.View
        aria-hidden
        pointerEvents="none"
        onLayout={({ nativeEvent }) => setRowHeight(nativeEvent.layout.height)}
        style={[styles.panel, { top, opacity, transform: [{ scale: between(0.9, 1) }] }]}
      >
        <UniversalRow {...mainRow} onPress={undefined} onLongPress={undefined} testID={undefined} disableBottomLine />
      </Animated.View>
      <Animated.View style={[styles.panel, place, growing]}>
        <SingleClickContext value={clicks}>
          <ScrollView style={styles.items} onContentSizeChange={(_, contentHeight) => setMenuHeight(contentHeight)}>
            {menu.map((item, index) => (
              <Fragment key={item.text}>
                {index > 0 && <HorisontalLine />}
                <ActionRow item={item} onPress={() => choose(item.method, item.automaticallyClose)} iconAtRight />
              </Fragment>
            ))}
          </ScrollView>
        </SingleClickContext>
      </Animated.View>
    </View>
  )
}

function Background() {
  const { colors, colorScheme, BasicLightBox } = useTheme()
  if (!isIos) return <View style={[StyleSheet.absoluteFill, { backgroundColor: BasicLightBox.background }]} />
  return (
    <BlurView tint={colorScheme} intensity={20} style={StyleSheet.absoluteFill}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colorWithOpacity(colors.MIST80, 25) }]} />
    </BlurView>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      left: constants.containerPadding,
      right: constants.containerPadding,
      overflow: 'hidden',
      borderRadius: constants.popupBorderRadius,
      backgroundColor: colors.BACKGROUND_POPUP,
    },
    items: { flexGrow: 0 },
  })

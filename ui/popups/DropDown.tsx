import { Pressable, ScrollView, StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native'
import { capitaliseFirstLetter } from '@/core/utils/dates'
import { useMenuKeys } from '@/platform/dialog'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { ChoiceItem, DropDownProps } from '../rows/choices'
import { RowIcon } from '../rows/RowIcon'
import { useScreenSize } from '../useScreenSize'
import { findMark, pickItem } from './choiceItems'
import { useChosenInView } from './useChosenInView'
import { useLightBox } from './useLightBox'

/** Free space between the menu and the edges of the screen. */
const EDGE_ROOM = 20
/** The menu begins so much above the row. */
const OVERLAP = 5

/** The Android look's list to choose from, laid over the pressed row. At the foot of the screen it moves up. */
export function DropDown({ place, ...choice }: DropDownProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { height, headerPadding, bottomInset } = useScreenSize()
  const { cancel, choose, screen } = useLightBox({
    ...choice,
    name: texts.SELECT,
    backgroundClick: () => cancel(),
  })

  const { scroller, onLayout } = useChosenInView()

  const top = headerPadding + EDGE_ROOM
  const bottom = bottomInset + EDGE_ROOM
  const rowTop = place.pageY - place.locationY
  return (
    <View {...screen} style={[screen.style, styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={{ height: Math.max(0, rowTop - OVERLAP - top), flexShrink: 1 }} />
      <ScrollView
        ref={scroller}
        style={[styles.menu, { maxHeight: height - top - bottom }]}
        contentContainerStyle={styles.content}
      >
        <View role="radiogroup" {...useMenuKeys()}>
          {choice.items.map(item => (
            <Item
              key={item.key}
              item={item}
              isChosen={item.key === choice.selectedKey}
              onLayout={item.key === choice.selectedKey ? onLayout : undefined}
              onPress={() => choose(() => pickItem(item, choice))}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  )
}

interface ItemProps {
  item: ChoiceItem
  isChosen: boolean
  onLayout?: (event: LayoutChangeEvent) => void
  onPress: () => void
}

function Item({ item, isChosen, onLayout, onPress }: ItemProps) {
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize()
  const mark = findMark(item, useTheme())
  const choosing = { role: 'radio', 'aria-checked': isChosen } as const
  return (
    <Pressable
      {...(item.onPress ? { role: 'button' } : choosing)}
      aria-label={item.text}
      testID={`choice_${item.key}`}
      onLayout={onLayout}
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      {item.icon && <IconBLK size={30} {...item.icon} style={styles.icon} />}
      <Text numberOfLines={Math.ceil(2 * fontScale)} style={styles.text}>
        {capitaliseFirstLetter(item.text)}
      </Text>
      {isChosen && <IconBLK name="check" size={30} color="MAIN" />}
      {mark && <RowIcon icon={mark} />}
    </Pressable>
  )
}

const makeStyles = ({ constants, colors, DropDown: theme }: Theme) =>
  StyleSheet.create({
    screen: { ...StyleSheet.absoluteFill, paddingHorizontal: constants.containerPadding },
    menu: {
      flexGrow: 0,
      flexShrink: 0,
      backgroundColor: theme.backgroundColor,
      borderRadius: theme.borderRadius,
      ...theme.shadow,
    },
    content: { paddingVertical: 8 },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      margin: 6,
      paddingVertical: 9,
      paddingHorizontal: 10,
      borderRadius: theme.borderRadius,
    },
    pressed: { backgroundColor: theme.touchEffect },
    icon: { marginRight: 10 },
    text: {
      ...constants.fontNormal,
      flex: 1,
      marginVertical: 4, // a line of text is as high as an icon
      color: colors.TEXT,
      fontSize: constants.fonSize16,
      lineHeight: 22,
    },
  })

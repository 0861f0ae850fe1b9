import { useEffect, useEffectEvent } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { capitaliseFirstLetter } from '@/core/utils/dates'
import { onBack } from '@/platform/back'
import { pressBySpace } from '@/platform/spaceKey'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from './IconBLK'
import type { Icon } from './icons'
import { RowIcon } from './RowIcon'

interface DropDownItem<Key> {
  key: Key
  text: string
  icon?: Icon
  /** Several icons are drawn over each other. */
  rightIcon?: Icon | Icon[]
  /** Takes the place of choosing the item; the menu stays open. */
  onPress?: () => void
  testID?: string
}

interface DropDownProps<Key> {
  items: readonly DropDownItem<Key>[]
  selectedKey?: Key
  onSelect?: (key: Key) => void
  /** How far below the top of its parent the menu begins. */
  topMargin?: number
  topHeaderMargin?: number
  onClose?: () => void
  /** Called before `onClose` when the user touches beside the menu. */
  onCancel?: () => void
}

/** A menu that a screen lays over itself, next to the control that was tapped. */
export function DropDown<Key extends string | number>(props: DropDownProps<Key>) {
  const { items, selectedKey, onSelect, topMargin, topHeaderMargin, onClose, onCancel } = props
  const styles = useStyles(makeStyles)

  function choose({ key, onPress }: DropDownItem<Key>) {
    if (onPress) return onPress()
    if (key !== selectedKey) onSelect?.(key)
    onClose?.()
  }

  function cancel() {
    onCancel?.()
    onClose?.()
    return true
  }

  const goBack = useEffectEvent(cancel)
  useEffect(() => onBack(() => goBack()), [])

  return (
    <View style={[styles.overlay, { paddingTop: topHeaderMargin }]}>
      <Pressable aria-hidden tabIndex={-1} onPressIn={cancel} style={StyleSheet.absoluteFill} />
      <ScrollView
        role="radiogroup"
        style={[styles.menu, { marginTop: topMargin }]}
        contentContainerStyle={styles.content}
      >
        {items.map(item => (
          <Pressable
            key={item.key}
            role="radio"
            aria-label={item.text}
            aria-checked={item.key === selectedKey}
            testID={item.testID}
            onPress={() => choose(item)}
            {...pressBySpace(() => choose(item))}
            style={({ pressed }) => [styles.item, pressed && styles.pressed]}
          >
            {item.icon && <IconBLK size={30} {...item.icon} style={styles.icon} />}
            <Text numberOfLines={2} style={styles.text}>
              {capitaliseFirstLetter(item.text)}
            </Text>
            {item.key === selectedKey && <IconBLK name="check" size={30} color="MAIN" />}
            {item.rightIcon && <RowIcon icon={item.rightIcon} />}
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

const makeStyles = ({ constants, colors, DropDown: theme }: Theme) =>
  StyleSheet.create({
    overlay: {
      ...StyleSheet.absoluteFill,
      zIndex: 100,
      overflow: 'hidden',
      paddingHorizontal: constants.containerPadding,
      paddingBottom: 20,
    },
    menu: {
      flexGrow: 0,
      backgroundColor: theme.backgroundColor,
      borderRadius: theme.borderRadius,
      ...theme.shadow,
    },
    content: { paddingVertical: 8 },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      margin: 6,
      paddingVertical: 13,
      paddingHorizontal: 10,
      borderRadius: theme.borderRadius,
    },
    pressed: { backgroundColor: theme.touchEffect },
    icon: { marginRight: 10 },
    text: { ...constants.fontNormal, flex: 1, color: colors.TEXT, fontSize: constants.fonSize16, lineHeight: 22 },
  })

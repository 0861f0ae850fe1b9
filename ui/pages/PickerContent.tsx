/*
 * Draws a titled card whose body folds away, and keeps the choice in the device's storage under
 * the card's key. The first render can't wait for storage, so it starts from a map in memory; an
 * effect then reads the stored word and corrects the state. A second effect copies the state into
 * the map for the next mount. A press writes storage and state together.
 */
import { memo, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import { storage } from '@/platform/storage'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { WhiteButton } from '../buttons/WhiteButton'
import { IconBLK } from '../icons/IconBLK'
import { TouchableIcon } from '../icons/TouchableIcon'
import { P } from '../texts/Typography'

interface PickerContentProps {
  title: string
  text: string
  /** A note beside a large icon; it needs both. */
  smallText?: string
  icon?: IconName
  /**
   * The card is memoised and compares its props by identity: an object made anew in the parent's
   * render draws it again.
   */
  button?: { text: string; onPress: () => void }
  /** Where the device remembers whether the card is open. */
  asyncStorageKey: string
  /** Told on every press whether the card was open. */
  eventAnalytic?: (wasOpen: boolean) => void
}

/** Which cards were open last: one that is drawn anew doesn't push the page down a second time. */
const lastStates = new Map<string, boolean>()

/** An explanation that can be folded away, and stays so. */
export const PickerContent = memo(function PickerContent(props: PickerContentProps) {
  const { title, text, smallText, icon, button, asyncStorageKey, eventAnalytic } = props
  const styles = useStyles(makeStyles)
  // A key not yet in the map starts closed and unfolds once storage has answered. The initial
  // value counts at mount only.
  const [isOpen, setOpen] = useState(lastStates.get(asyncStorageKey) ?? false)

  // The flag is lowered on unmount and when the key changes, so a late answer for the old key
  // can't set the state of the new one.
  useEffect(() => {
    let isShown = true
    void storage.get(asyncStorageKey).then(stored => {
      if (isShown) setOpen(stored !== 'close')
      // With nothing stored the card opens, since only 'close' folds it, and 'open' is written
      // down. This happens even if the card has gone by then.
      if (stored !== 'open' && stored !== 'close') void storage.remember(asyncStorageKey, 'open')
    })
    return () => {
      isShown = false
    }
  }, [asyncStorageKey])

  // Map.set returns the map, and React would take a returned value for a cleanup function; `void`
  // turns it into undefined.
  useEffect(() => void lastStates.set(asyncStorageKey, isOpen), [asyncStorageKey, isOpen])

  // The listener gets the state before the press, storage the one after it: an open card reports
  // true, stores 'close' and folds.
  function toggle() {
    eventAnalytic?.(isOpen)
    void storage.remember(asyncStorageKey, isOpen ? 'close' : 'open')
    setOpen(!isOpen)
  }

  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <P bold role="heading" aria-level={2} style={styles.title}>
          {title}
        </P>
        <View style={styles.toggle}>
          <TouchableIcon
            name={isOpen ? 'angle_up' : 'angle_down'}
            size={30}
            color="TEXT"
            accessibilityLabel={title}
            isOpen={isOpen}
            testID={`toggle_${asyncStorageKey}`}
            onPress={toggle}
          />
        </View>
      </View>
      {isOpen && (
        <>
          <P top={10} right={34}>
            {text}
          </P>
          {smallText && icon && (
            <View style={styles.note}>
              <P fontSize={12} lineHeight={16} color="MIST30" style={styles.noteText}>
                {smallText}
              </P>
              <IconBLK name={icon} size={64} color="MIST15" />
            </View>
          )}
          {button && (
            <View style={styles.button}>
              <WhiteButton text={button.text} onPress={button.onPress} testID={`button_${asyncStorageKey}`} />
            </View>
          )}
        </>
      )}
    </View>
  )
})

/**
 * The toggle lies outside the row's flow and doesn't add to its height; the title's right margin
 * of 40 keeps long titles clear of the icon, which is 30 wide.
 */
const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    card: { padding: constants.containerPadding, backgroundColor: colors.MIST5 },
    heading: { flexDirection: 'row' },
    title: { flex: 1, marginRight: 40 },
    toggle: { position: 'absolute', top: -10, right: 0 },
    note: { marginTop: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    noteText: { flex: 1 },
    button: { marginTop: 20 },
  })

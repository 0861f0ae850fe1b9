/*
 * Shows two equal halves with a thin divider between them and, unless disabled, a separator below.
 * Both halves are drawn by the same component, which takes its text styles from the ordinary list
 * rows and adjusts them for a value standing over its caption.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { makeRowStyles } from './rowStyles'

interface UniversalRowDoubleProps {
  leftText: string
  leftSmallText?: string
  leftIcon?: Icon
  rightText: string
  rightSmallText?: string
  rightIcon?: Icon
  /** The halves hold facts, not actions: a tap is only reported. */
  logOne?: () => void
  logTwo?: () => void
  disableBottomLine?: boolean
}

/** Two values side by side, each over its caption. */
export function UniversalRowDouble(props: UniversalRowDoubleProps) {
  const styles = useStyles(makeStyles)
  return (
    <>
      <View style={styles.row}>
        <Half text={props.leftText} caption={props.leftSmallText} icon={props.leftIcon} onPress={props.logOne} />
        <View style={styles.divider} />
        <Half text={props.rightText} caption={props.rightSmallText} icon={props.rightIcon} onPress={props.logTwo} />
      </View>
      {!props.disableBottomLine && <HorisontalLine leftRightMargin />}
    </>
  )
}

/**
 * `tabIndex` -1 keeps a half out of the keyboard's tab order, since pressing it does nothing for
 * the user. The size of 30 stands before the spread, so an icon that brings its own size keeps it.
 * An empty caption draws no text at all.
 */
function Half({ text, caption, icon, onPress }: { text: string; caption?: string; icon?: Icon; onPress?: () => void }) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  return (
    <Pressable tabIndex={-1} onPress={onPress} style={styles.half}>
      {icon && <IconBLK size={30} {...icon} style={styles.icon} />}
      <View style={styles.texts}>
        <Text style={[rowStyles.text, styles.value]}>{text}</Text>
        {caption ? <Text style={rowStyles.smallText}>{caption}</Text> : null}
      </View>
    </Pressable>
  )
}

/**
 * `value` must follow the shared row text in the style list: its `flexGrow: 0` undoes the 1 set
 * there, which would let the value stretch and push the caption away from it.
 */
const makeStyles = ({ constants, UniversalRow: theme }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    divider: { width: 1, backgroundColor: theme.lineColor },
    half: { flex: 1, flexDirection: 'row', paddingVertical: 19, paddingHorizontal: constants.containerPadding },
    icon: { marginTop: -4, marginRight: 10 },
    texts: { flex: 1 },
    value: { flexGrow: 0 },
  })

import { ScrollView, StyleSheet, View, type ColorValue, type ScrollViewProps, type ViewProps } from 'react-native'
import { isAndroid } from '@/platform/look'
import type { ShadowStyle, Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { UniversalRow } from '../rows/UniversalRow'
import { ThemeCustomProvider } from '../ThemeCustomProvider'
import { useScreenSize } from '../useScreenSize'

/** The column that a popup's panels stand in, as wide as a popup is. */
export function ModalContent(props: ViewProps) {
  const { constants, AndroidPopup } = useTheme()
  const { width, fontScale } = useScreenSize()
  const widest = width - 2 * constants.containerPadding
  const look = { width: isAndroid ? Math.min(AndroidPopup.width * fontScale, widest) : widest }
  return <View {...props} style={[fixed.content, look, props.style]} />
}

/** The words of a popup. Long ones scroll, by keyboard as well. */
export const ModalWords = (props: ScrollViewProps) => <ScrollView tabIndex={0} {...props} style={fixed.words} />

interface ModalButtonProps {
  text: string
  onPress: () => void
  /** A panel of its own below the others. */
  separate?: boolean
  color?: ColorValue
  boldText?: boolean
  shadow?: ShadowStyle
  testID?: string
}

/** A button as wide as the popup. */
export function ModalButton({ text, onPress, separate, color, boldText, shadow, testID }: ModalButtonProps) {
  const styles = useStyles(makeStyles)
  const centred = { leftTextAlign: 'center', justifyContent: 'center' } as const
  return (
    <View style={[separate && styles.separate, shadow]}>
      <View style={[styles.panel, separate && styles.rounded]}>
        <ThemeCustomProvider
          customStyles={{ UniversalRow: typeof color === 'string' ? { ...centred, textColor: color } : centred }}
        >
          <UniversalRow
            leftText={text}
            boldText={boldText}
            onPress={onPress}
            testID={testID}
            disableWhiteSpace
            disableBottomLine
          />
        </ThemeCustomProvider>
      </View>
    </View>
  )
}

const fixed = StyleSheet.create({ content: { flexShrink: 1 }, words: { flexGrow: 0 } })

const makeStyles = ({ Popup }: Theme) =>
  StyleSheet.create({
    panel: { overflow: 'hidden', backgroundColor: Popup.backgroundColor },
    separate: { marginTop: 10, borderRadius: Popup.borderRadiusLarge },
    rounded: { borderRadius: Popup.borderRadiusLarge },
  })

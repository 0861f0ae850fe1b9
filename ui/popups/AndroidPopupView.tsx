import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { P } from '../texts/Typography'
import { ModalContent, ModalWords } from './ModalPanel'
import type { PopupViewProps } from './Popup'
import { PopupIcon } from './PopupIcon'
import { PopupImage } from './PopupImage'
import { PopupTextButton, PopupTextButtons } from './PopupTextButton'
import { processSpacer } from './processSpacer'
import type { PopupInfo } from './types'

/** A dialog in the middle of the screen, its buttons in a line at the foot. */
export function AndroidPopupView({ message, buttons, cancel }: PopupViewProps) {
  const styles = useStyles(makeStyles)
  return (
    <ModalContent style={styles.dialog}>
      {message?.info && <Message {...message.info} />}
      <PopupTextButtons>
        {[cancel, ...buttons].map(button => button && <PopupTextButton key={button.testID} {...button} />)}
      </PopupTextButtons>
    </ModalContent>
  )
}

function Message({ image, icon, title, text, content }: PopupInfo) {
  const styles = useStyles(makeStyles)
  return (
    <ModalWords>
      {image && <PopupImage source={image} height={165} />}
      <View style={styles.words}>
        {icon && <PopupIcon {...icon} />}
        {title && (
          <P role="heading" style={styles.title}>
            {title}
          </P>
        )}
        {(content ?? text) && <View style={styles.wide}>{content ?? processSpacer(text)}</View>}
      </View>
    </ModalWords>
  )
}

const makeStyles = ({ AndroidPopup: theme }: Theme) =>
  StyleSheet.create({
    dialog: {
      overflow: 'hidden',
      borderRadius: theme.borderRadius,
      backgroundColor: theme.backgroundColor,
      ...theme.elevation,
    },
    words: {
      alignItems: 'flex-start',
      gap: theme.textPaddingTop,
      paddingTop: theme.iconPaddingTopBottom,
      paddingHorizontal: theme.paddingLeftRight,
      paddingBottom: theme.textPaddingTop,
    },
    wide: { width: '100%' },
    title: { ...theme.titleFont, width: '100%', fontSize: theme.fontSize, lineHeight: theme.titleLineHeight },
  })

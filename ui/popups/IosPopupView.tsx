import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { P } from '../texts/Typography'
import { ModalButton, ModalContent, ModalWords } from './ModalPanel'
import type { PopupViewProps } from './Popup'
import { PopupIcon } from './PopupIcon'
import { PopupImage } from './PopupImage'
import { processSpacer } from './processSpacer'
import type { PopupAction } from './types'

/** A card at the foot of the screen, its buttons as wide as itself. */
export function IosPopupView({ message, buttons, cancel }: PopupViewProps) {
  const styles = useStyles(makeStyles)
  const { IosPopup } = useTheme()
  return (
    <ModalContent>
      <View style={styles.card}>
        {message && <Message {...message} />}
        {buttons.map(({ title, ...button }, index) => (
          <Fragment key={button.testID}>
            {(message || index > 0) && <HorisontalLine />}
            <ModalButton {...button} text={title} />
          </Fragment>
        ))}
      </View>
      {cancel && (
        <ModalButton
          text={cancel.title}
          onPress={cancel.onPress}
          testID={cancel.testID}
          shadow={IosPopup.shadow}
          separate
          boldText
        />
      )}
    </ModalContent>
  )
}

function Message({ info = {}, style, titleStyle = style }: PopupAction) {
  const styles = useStyles(makeStyles)
  const { icon, image, title, text, content } = info
  const belowIcon = icon && styles.belowIcon
  return (
    <ModalWords contentContainerStyle={!image && !icon && styles.withoutPicture}>
      {image && <PopupImage source={image} height={100} />}
      <View style={[styles.words, image && styles.belowImage]}>
        {icon && (
          <View style={styles.icon}>
            <PopupIcon {...icon} />
          </View>
        )}
        {title && (
          <P role="heading" style={[styles.title, belowIcon, titleStyle]}>
            {title}
          </P>
        )}
        {content ?? (text && processSpacer(text, [belowIcon, style]))}
      </View>
    </ModalWords>
  )
}

const makeStyles = ({ constants, Popup: theme }: Theme) =>
  StyleSheet.create({
    card: {
      flexShrink: 1,
      overflow: 'hidden',
      borderRadius: theme.borderRadiusLarge,
      backgroundColor: theme.backgroundColor,
    },
    withoutPicture: { paddingTop: constants.containerPadding },
    words: { paddingHorizontal: constants.containerPadding, paddingBottom: constants.containerPadding },
    belowImage: { paddingTop: constants.containerPadding },
    icon: { alignSelf: 'center', marginVertical: 10 },
    belowIcon: { textAlign: 'center' },
    title: { ...theme.titleFont, width: '100%', marginBottom: 10, fontSize: theme.fontSize },
  })

import { StyleSheet, View } from 'react-native'
import type { ServerNotification } from '@/core/requests/notification'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { PopupImage } from '@/ui/popups/PopupImage'
import { P } from '@/ui/texts/Typography'

const IMAGE_HEIGHT = 187

interface NotificationCardProps {
  data: ServerNotification['data']
  onPress?: () => void
}

/** A notification of the exchange on a card of its own. */
export function NotificationCard({ data: { image, title, text, button }, onPress }: NotificationCardProps) {
  const styles = useStyles(makeStyles)
  return (
    <>
      {typeof image === 'string' && (
        <View style={styles.picture}>
          <PopupImage source={image} height={IMAGE_HEIGHT} />
        </View>
      )}
      <View style={styles.words}>
        {!!title && (
          <P role="heading" style={styles.title}>
            {title}
          </P>
        )}
        {!!text && <P>{text}</P>}
        {!!button?.text && (
          <WhiteButton marginTop={15} text={button.text} testID="notification_button" onPress={onPress} />
        )}
      </View>
    </>
  )
}

const makeStyles = ({ constants, SwiperCard: { borderRadius } }: Theme) =>
  StyleSheet.create({
    picture: { overflow: 'hidden', borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
    words: { paddingVertical: 15, paddingHorizontal: constants.containerPadding },
    title: { ...constants.fontBlack, marginBottom: 8, fontSize: constants.fonSize20, lineHeight: 28 },
  })

import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { getSoundUrl } from '@/core/company/greetings'
import { correctAnswer } from '@/core/exchange/answers'
import { deleteOnce } from '@/core/loading/deleteOnce'
import { useSave } from '@/core/loading/useSave'
import { getMediaList, removeMedia, type MediaFile } from '@/core/requests/media'
import { SceneRouter } from '@/core/router'
import { handleSavePress } from '@/core/sharing/handleSavePress'
import { share } from '@/core/sharing/share'
import { useAppSelector } from '@/core/store/store'
import { useDomain } from '@/core/store/useDomain'
import { isAndroid } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK } from '@/ui/buttons/ButtonBLK'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { Player } from '@/ui/player/Player'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { P } from '@/ui/texts/Typography'
import { useSilence } from '../shared/greeting/useSilence'

interface MediaCardProps extends MediaFile {
  /** It is the chosen one. */
  isSelect: boolean
  /** Chooses it. */
  save: () => void
  /** The exchange has deleted it. */
  deleteMediaInCatalog: () => void
}

const catalogue = getMediaList({ type: 'messages' })

/** One sound file of the company. */
export function MediaCard({ fileName, storageFileName, isSelect, save, deleteMediaInCatalog }: MediaCardProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const saving = useSave()
  const domain = useDomain()
  const session = useAppSelector(state => state.login.ws)
  const isThis = (file: MediaFile) => file.storageFileName === storageFileName
  const url = getSoundUrl(domain, storageFileName)
  useSilence(url)

  function download() {
    amplitudeEvent(ampEvents.MEDIA_DOWNLOAD)
    void (isAndroid ? handleSavePress(url, 'FILE_SAVE_SUCCESS') : share(url))
  }

  /** The question stays until the exchange has deleted the file. */
  async function deleteMedia() {
    amplitudeEvent(ampEvents.MEDIA_ACCEPT_DELETE)
    const command = removeMedia({ type: 'messages', file: storageFileName })
    const answer = await saving.save(ask => deleteOnce(ask, command, catalogue, files => files.some(isThis)), {
      changes: ['getmedialist'],
      isOwn: ({ reason }) => reason === 'refused',
    })
    if (!answer?.ok || !session) return
    correctAnswer(session, catalogue, files => files.filter(file => !isThis(file)))
    deleteMediaInCatalog()
    SceneRouter.jump('mediaCatalog')
    SceneRouter.open('blackBox', { iconName: 'success', text: texts.FILE_DELETE })
  }

  function askToDelete() {
    amplitudeEvent(ampEvents.MEDIA_DELETE)
    SceneRouter.open('popupShare', {
      firstAction: {
        info: {
          title: texts.DELETE_FILE_TITLE,
          text: texts.DELETE_FILE_TEXT,
          icon: { name: 'melody', addition: 'delete' },
        },
      },
      secondAction: { title: texts.DELETE, method: () => void deleteMedia(), automaticallyClose: true },
      onCancel: () => amplitudeEvent(ampEvents.MEDIA_CANCEL_DELETE),
    })
  }

  return (
    <View style={styles.card}>
      <P role="heading" style={styles.title}>
        {fileName}
      </P>
      <HorisontalLine />
      <Player
        isHidePrevNext
        audio={{ url, title: fileName, artist: '' }}
        onPressPlay={() => amplitudeEvent(ampEvents.MEDIA_CARD_PLAY)}
        onPressPause={() => amplitudeEvent(ampEvents.MEDIA_CARD_PAUSE)}
      />
      <WhiteButton text={texts.DOWNLOAD} testID="media_download" onPress={download} />
      <WhiteButton text={texts.DELETE} testID="media_delete" onPress={askToDelete} />
      {!isSelect && <ButtonBLK title={texts.SELECT} testID="media_select" onPress={save} />}
    </View>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    card: { gap: 12, padding: constants.containerPadding },
    title: { ...constants.fontBold, textAlign: 'center' },
  })

import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import type { MediaFile } from '@/core/requests/media'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { LeftRightPadding } from '@/ui/pages/Layout'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import type { GreetingLabels } from './types'
import { useRecording } from './useRecording'
import { useUpload } from './useUpload'

interface GreetingControlsProps extends GreetingLabels {
  file?: MediaFile
  /** There are files to choose from. */
  hasFiles: boolean
  /** The company may have no further files. */
  isFull: boolean
  onChoose: (file: MediaFile) => void
  onUnchoose: () => void
}

/** The ways to a file of one's own: from the device, from the microphone, or one that the company has already. */
export function GreetingControls({ file, hasFiles, isFull, onChoose, onUnchoose, ...labels }: GreetingControlsProps) {
  const texts = useTexts()
  const uploadFile = useUpload(onChoose)
  const { recordAudio, isImpossible } = useRecording(uploadFile)

  function pickFile() {
    amplitudeEvent(ampEvents.GREETING_DOWNLOAD)
    void uploadFile()
  }

  function openCatalogue() {
    amplitudeEvent(ampEvents.MEDIA_OPEN_CATALOG)
    TrackPlayerManager.pause()
    SceneRouter.open('mediaCatalog', { file, saveMedia: onChoose, deleteSelected: onUnchoose })
  }

  function openAdvice() {
    TrackPlayerManager.pause()
    SceneRouter.open('recordRecomendation')
  }

  return (
    <>
      <LeftRightPadding>
        {!isFull && (
          <>
            <WhiteButton
              text={labels.uploadButtonText ?? texts.LOAD_MEDIA}
              marginTop={10}
              testID="greeting_upload"
              onPress={pickFile}
            />
            <WhiteButton
              text={labels.recordButtonText ?? texts.RECORD_AUDIO}
              marginTop={10}
              disabled={isImpossible}
              testID="greeting_record"
              onPress={() => void recordAudio()}
            />
          </>
        )}
        {hasFiles && (
          <WhiteButton
            text={texts.CHOOSE_MEDIA_IN_CATALOG}
            marginTop={10}
            testID="greeting_catalog"
            onPress={openCatalogue}
          />
        )}
      </LeftRightPadding>
      <HorisontalLine marginTop={20} />
      <UniversalRow
        leftIcon={{ name: 'question' }}
        leftText={texts.RECORD_RECOMENDATION}
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        testID="greeting_advice"
        onPress={openAdvice}
      />
    </>
  )
}

/*
 * Shows two tabs, standard and custom, with a player for the sound of the active one. The tab and
 * the chosen file are local state, seeded from the props; each change that matters goes out
 * through onGreetingChange. The chosen file is checked against the catalogue on every render, so
 * one that has been deleted drops out by itself. Uploading, recording and picking appear only
 * where the feature is on.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { featureConfig } from '@/core/access/featureConfig'
import { getSoundUrl, getStandardSoundUrl, isStandardGreeting } from '@/core/company/greetings'
import type { MediaFile } from '@/core/requests/media'
import { useDomain } from '@/core/store/useDomain'
import { useTexts } from '@/texts/useTexts'
import { TabSwitcher } from '@/ui/buttons/TabSwitcher'
import { LeftRightPadding, ViewCard } from '@/ui/pages/Layout'
import { Player } from '@/ui/player/Player'
import { P } from '@/ui/texts/Typography'
import { GreetingControls } from './GreetingControls'
import { GreetingText } from './GreetingText'
import type { GreetingProps, StoredSound } from './types'
import { useCatalogue } from './useCatalogue'
import { useSilence } from './useSilence'

/**
 * Lets the user choose what callers hear at one place: the exchange's own recording, or one of the company's files.
 * It starts with the host's record, and from then on only tells the host.
 */
export function Greeting(props: GreetingProps) {
  const { defaultGreeting, customGreeting, IVRMessage = false, onGreetingChange } = props
  const texts = useTexts()
  const hasUploads = featureConfig.uploadAudio
  const domain = useDomain()
  // The props seed this and the next state just once; later changes to them do not move the tab or
  // the choice.
  const [isCustom, setCustom] = useState(!!props.isCustomSelected)
  const [chosen, choose] = useState(customGreeting)
  const catalogue = useCatalogue(`${defaultGreeting.urlName} ${defaultGreeting.text}`)
  const file = findFile(chosen, catalogue.files)

  function showTab(tab: 'standart' | 'custom') {
    setCustom(tab === 'custom')
    if (tab === 'standart') {
      // With IVRMessage the standard tab means no message, so the host gets an empty name.
      // Otherwise it gets back the record it came with, not a file chosen since.
      onGreetingChange?.({ isCustomGreeting: false, greeting: IVRMessage ? noFile : (customGreeting ?? {}) })
    } else if (file) {
      // Without a file the host hears nothing yet: the tab is open, but there is no choice to pass
      // on until chooseFile runs.
      onGreetingChange?.({ isCustomGreeting: true, greeting: file })
    }
  }

  function chooseFile(next: MediaFile) {
    setCustom(true)
    choose(next)
    onGreetingChange?.({ isCustomGreeting: true, greeting: next })
  }

  // The custom tab stays open for another pick, while the host is already told that no custom file
  // is in use.
  function unchooseFile() {
    choose(undefined)
    onGreetingChange?.({ isCustomGreeting: false, greeting: noFile })
  }

  const custom = file && { id: 0, url: getSoundUrl(domain, file.storageFileName), title: file.fileName }
  const standard = { id: 1, url: getStandardSoundUrl(domain, defaultGreeting.urlName), title: texts.HELLO }
  // Undefined means no player: a custom tab without a file, or the standard tab of an IVR, which
  // plays no message. The player is keyed by the address, so another sound mounts a fresh one.
  const sound = isCustom ? custom : IVRMessage ? undefined : standard
  useSilence(`${sound?.url} ${props.isCallBack}`)

  return (
    <View style={{ paddingTop: props.paddingTop }}>
      <TabSwitcher
        tabs={[
          {
            key: 'standart',
            title: IVRMessage ? texts.IVR_WITHOUT_MESSAGE : texts.TELNUMS_GREETING_STANDART,
            testID: 'greeting_standart',
          },
          { key: 'custom', title: texts.TELNUMS_GREETING_CUSTOM, testID: 'greeting_custom' },
        ]}
        active={isCustom ? 'custom' : 'standart'}
        onPress={showTab}
      />
      <LeftRightPadding>
        {hasUploads && <GreetingText {...props} isCustom={isCustom} file={file} isFull={catalogue.isFull} />}
        {!hasUploads && isCustom && file && (
          <P color="MIST30">{texts.TELNUMS_GREETING_CUSTOM_TEXT + texts.TELNUMS_GREETING_CUSTOM_LINK}</P>
        )}
        {sound && <Player key={sound.url} isHidePrevNext audio={sound} />}
        {!hasUploads && (
          <ViewCard marginTop={10}>
            <P>{texts.TELNUMS_GREETING_CUSTOM_TEXT_LOAD}</P>
          </ViewCard>
        )}
      </LeftRightPadding>
      {hasUploads && isCustom && (
        <GreetingControls
          file={file}
          hasFiles={!!catalogue.files?.length}
          isFull={catalogue.isFull}
          uploadButtonText={props.uploadButtonText}
          recordButtonText={props.recordButtonText}
          onChoose={chooseFile}
          onUnchoose={unchooseFile}
        />
      )}
    </View>
  )
}

/**
 * The name is an explicit null, which tells the host that there is no file.
 */
const noFile: StoredSound = { storageFileName: null }

/** One that the catalogue no longer holds has been deleted. Until it is known, or when it is empty, a name is enough. */
function findFile(chosen: StoredSound | undefined, files: MediaFile[] | undefined): MediaFile | undefined {
  const { storageFileName, fileName } = chosen ?? {}
  if (!storageFileName) return undefined
  // With a loaded but empty catalogue, { storageFileName: 'a.mp3' } is kept with an empty title,
  // while the same record with a fileName counts as deleted. Standard greetings pass whatever the
  // catalogue holds.
  const mayBeThere = !files || (files.length === 0 && !fileName) || isStandardGreeting(storageFileName)
  // The catalogue's own entry replaces the host's record, so its current title is shown; among
  // duplicates the last one wins.
  return mayBeThere
    ? { ...chosen, storageFileName, fileName: fileName ?? '' }
    : files.findLast(file => file.storageFileName === storageFileName)
}

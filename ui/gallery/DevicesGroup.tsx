import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LocalFile } from '@/platform/files/types'
import { pickPhoto } from '@/platform/photo'
import { soundFormat, useRecorder } from '@/platform/recorder'
import { pickSoundFile } from '@/platform/soundFile'
import { WhiteButton } from '../buttons/WhiteButton'
import { RoundImage } from '../icons/RoundImage'
import { Player } from '../player/Player'
import { P } from '../texts/Typography'
import { Example, Examples } from './Example'

export default function DevicesGroup() {
  return (
    <Examples>
      <Photo />
      <SoundFile />
      <Recorder />
    </Examples>
  )
}

function Photo() {
  const [photo, setPhoto] = useState<Awaited<ReturnType<typeof pickPhoto>>>()
  return (
    <Example title="A picture of one's own">
      <View style={styles.column}>
        {typeof photo === 'object' && <RoundImage src={photo.uri} name="Anna" size={120} />}
        <Told file={photo} />
        <WhiteButton text="Take a picture" onPress={async () => setPhoto(await pickPhoto('camera'))} />
        <WhiteButton text="Choose a picture" onPress={async () => setPhoto(await pickPhoto('gallery'))} />
      </View>
    </Example>
  )
}

function SoundFile() {
  const [sound, setSound] = useState<LocalFile | 'cancelled'>()
  return (
    <Example title="A sound file">
      <Told file={sound} />
      <WhiteButton text="Choose a sound" onPress={async () => setSound(await pickSoundFile())} />
    </Example>
  )
}

function Recorder() {
  const recorder = useRecorder()
  const [sound, setSound] = useState<LocalFile | 'cancelled'>()

  const start = async () => setSound((await recorder.start('greeting')) ? undefined : 'cancelled')
  const stop = async () => setSound(await recorder.stop())

  return (
    <Example title={`A recording, as ${soundFormat.type}`}>
      <P>{(recorder.milliseconds / 1000).toFixed(2)}</P>
      <Told file={sound} />
      {typeof sound === 'object' && (
        <Player isHidePrevNext audio={{ id: 'recording', url: sound.uri, title: sound.name }} />
      )}
      <WhiteButton text={recorder.isRecording ? 'Stop' : 'Record'} onPress={recorder.isRecording ? stop : start} />
    </Example>
  )
}

function Told({ file }: { file?: LocalFile | string }) {
  if (!file) return null
  return <P testID="file">{typeof file === 'string' ? file : `${file.name}, ${file.type}, ${file.size}`}</P>
}

const styles = StyleSheet.create({ column: { gap: 10 } })

import { AudioModule, RecordingPresets, setAudioModeAsync } from 'expo-audio'
import { File } from 'expo-file-system'
import { AUDIO_MODE, giveSoundBack } from '../player/audioMode'
import type { SoundFormat, StartRecording } from './types'

export const aac: SoundFormat = { extension: 'm4a', type: 'audio/x-m4a' }

const OPTIONS = { ...RecordingPresets.HIGH_QUALITY, ...RecordingPresets.HIGH_QUALITY.ios, numberOfChannels: 1 }

/** iOS records it by itself. */
export const recordAac: StartRecording = async name => {
  await setAudioModeAsync({ ...AUDIO_MODE, allowsRecording: true })
  const recorder = new AudioModule.AudioRecorder(OPTIONS)

  async function letGo() {
    await recorder.stop().catch(() => {})
    recorder.release()
    await setAudioModeAsync(AUDIO_MODE) // or every sound would come from the earpiece
    giveSoundBack()
  }

  try {
    await recorder.prepareToRecordAsync()
    recorder.record()
  } catch (error) {
    await letGo()
    throw error
  }

  return {
    async stop() {
      const { uri } = recorder
      await letGo()
      if (!uri) throw new Error('No recording')
      return { uri, name: `${name}.${aac.extension}`, type: aac.type, size: new File(uri).size }
    },
  }
}

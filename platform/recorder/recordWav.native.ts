import { AudioModule } from 'expo-audio'
import { File, FileMode, Paths } from 'expo-file-system'
import type { StartRecording } from './types'
import { createSampler, SAMPLE_RATE, wav, wavHeader } from './wav'

/** Writes the microphone's samples into a file as they come. */
export const recordWav: StartRecording = async name => {
  const microphone = new AudioModule.AudioStream({ sampleRate: SAMPLE_RATE, channels: 1, encoding: 'int16' })
  const file = new File(Paths.cache, `recording-${Date.now()}.wav`)
  file.create({ overwrite: true })
  const writer = file.open(FileMode.ReadWrite)
  writer.writeBytes(wavHeader(0))

  let sample: ReturnType<typeof createSampler> | undefined
  const listening = microphone.addListener('audioStreamBuffer', ({ data, sampleRate }) => {
    sample ??= createSampler(sampleRate)
    writer.writeBytes(new Uint8Array(Int16Array.from(sample(new Int16Array(data))).buffer))
  })

  function letGo() {
    microphone.stop()
    listening.remove()
    microphone.release()
  }

  try {
    await microphone.start()
  } catch (error) {
    letGo()
    writer.close()
    throw error
  }

  return {
    async stop() {
      letGo()
      const { size } = file
      writer.offset = 0
      writer.writeBytes(wavHeader(size - wavHeader(0).length))
      writer.close()
      return { uri: file.uri, name: `${name}.${wav.extension}`, type: wav.type, size }
    },
  }
}

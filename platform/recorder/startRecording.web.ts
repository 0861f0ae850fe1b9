import { toLocalFile } from '../files/localFile'
import type { StartRecording } from './types'
import { createSampler, SAMPLE_RATE, wav, wavHeader } from './wav'

export const soundFormat = wav

/** Runs beside the page and hands on each bit that the microphone has heard. */
const LISTENER = `registerProcessor('listener', class extends AudioWorkletProcessor {
  process([[samples]]) {
    if (samples) this.port.postMessage(samples)
    return true
  }
})`

export const startRecording: StartRecording = async name => {
  const microphone = await navigator.mediaDevices.getUserMedia({ audio: true })
  const context = new AudioContext() // at the microphone's own rate: not every browser takes another
  const heard: Int16Array<ArrayBuffer>[] = []

  async function letGo() {
    microphone.getTracks().forEach(track => track.stop())
    await context.close()
  }

  try {
    const sample = createSampler(context.sampleRate)
    const listener = await createListener(context)
    listener.port.onmessage = ({ data }) => heard.push(Int16Array.from(sample(data), toInteger))
    // What lies above half of our rate would come back as a hiss.
    const filter = new BiquadFilterNode(context, { type: 'lowpass', frequency: SAMPLE_RATE * 0.45 })
    context.createMediaStreamSource(microphone).connect(filter).connect(listener)
  } catch (error) {
    await letGo()
    throw error
  }

  return {
    async stop() {
      await letGo()
      const size = heard.reduce((sum, samples) => sum + samples.byteLength, 0)
      return toLocalFile(new Blob([wavHeader(size), ...heard], { type: wav.type }), `${name}.${wav.extension}`)
    },
  }
}

async function createListener(context: AudioContext) {
  const address = URL.createObjectURL(new Blob([LISTENER], { type: 'text/javascript' }))
  await context.audioWorklet.addModule(address)
  URL.revokeObjectURL(address)
  return new AudioWorkletNode(context, 'listener', { numberOfOutputs: 0 })
}

const toInteger = (sample: number) => Math.round(Math.max(-1, Math.min(sample, 1)) * 32_767)

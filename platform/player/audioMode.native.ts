import { setIsAudioActiveAsync, type AudioMode } from 'expo-audio'
import { Platform } from 'react-native'
import { quietly } from '../quietly'

/** How the device plays our sounds. */
export const AUDIO_MODE: AudioMode = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'doNotMix',
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
}

/** The music of other apps goes on. Android sees to it by itself, and would play nothing of ours any more. */
export function giveSoundBack() {
  if (Platform.OS === 'ios') quietly(() => setIsAudioActiveAsync(false))
}

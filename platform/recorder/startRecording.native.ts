import { Platform } from 'react-native'
import { aac, recordAac } from './recordAac'
import { recordWav } from './recordWav'
import { wav } from './wav'

const isIos = Platform.OS === 'ios'

/** Android writes no wav by itself, and the exchange knows none of its own formats. */
export const startRecording = isIos ? recordAac : recordWav
export const soundFormat = isIos ? aac : wav

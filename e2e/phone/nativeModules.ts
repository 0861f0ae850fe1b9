import {
  NativeModules as native,
  ScrollView,
  Text,
  TextInput,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { WebSocket } from 'ws'
import { ask, onWifi, sound } from './system'

/**
 * What has no JavaScript: the native side of packages. Everything else that runs here is what runs on a phone.
 * `phone.tsx` sends what the system would report.
 */
const listening = { addListener() {}, removeListeners() {} }

Error.stackTraceLimit = 10 // the rest of it is React's

/** All waiting is shorter here: taps come as fast as the machine allows. */
const HASTE = 5
const { setTimeout } = global
const hurry = (action: () => void, delay = 0, ...rest: []) => setTimeout(action, delay / HASTE, ...rest)
Object.assign(global, { WebSocket, setTimeout: hurry })

for (const module of ['AppState/AppState', 'Utilities/useColorScheme']) jest.unmock(`react-native/Libraries/${module}`)
native.AppState = { ...listening, getConstants: () => ({ initialAppState: 'active' }), getCurrentAppState() {} }
const { getConstants } = native.PlatformConstants
native.PlatformConstants.getConstants = () => ({ ...getConstants(), Version: 36 })
// Android 13 and newer refuse what the app asks for in this way: it declares no permission for photos or sounds.
native.PermissionsAndroid = { checkPermission: async () => false, requestPermission: async () => 'never_ask_again' }
native.Appearance = { ...listening, getColorScheme: () => 'light' }

const screenSize = { width: 390, height: 844, scale: 3, fontScale: 1 }
native.DeviceInfo.getConstants = () => ({ Dimensions: { window: screenSize, screen: screenSize } })

/** Everything gets a place as soon as it is drawn: lists show nothing before. */
function layOut(component: unknown, height: number) {
  const layout = { x: 0, y: 0, width: screenSize.width, height }
  const { prototype } = component as { prototype: object }
  Object.assign(prototype, {
    componentDidMount(this: { props: { onLayout?: (event: object) => void } }) {
      this.props.onLayout?.({ nativeEvent: { layout }, persist() {} })
    },
    measure: (tell: (...place: number[]) => void) => tell(0, 0, layout.width, height, 0, 0),
  })
}
layOut(View, 60)
layOut(Text, 20)
layOut(ScrollView, 800)
Object.assign(ScrollView.prototype, {
  scrollTo(this: ScrollView, { x = 0, y = 0 }) {
    this.props.onScroll?.({ nativeEvent: { contentOffset: { x, y } } } as NativeSyntheticEvent<NativeScrollEvent>)
  },
})
Object.assign(TextInput.prototype, { setSelection() {} })

Object.assign(native.RNCNetInfo, { getCurrentState: async () => onWifi })

process.env.EXPO_PUBLIC_SURVEY_URL = 'https://forms.example/survey'
native.RNCWebViewModule = { shouldStartLoadWithLockIdentifier() {} }

// The outside services refuse all reports, but bring messages.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [{}] }))
jest.mock('@react-native-firebase/analytics', () => ({}))
jest.mock('@react-native-firebase/crashlytics', () => ({}))
jest.mock('@react-native-firebase/messaging', () => jest.requireActual('./system').messaging)
jest.mock('expo-notifications', () => jest.requireActual('./system').expoNotifications)

const refused = { granted: false, canAskAgain: true }
const granted = { granted: true, canAskAgain: true }
const tell = (permission: typeof granted) => async () => permission
const askAgain = (permission: typeof granted) => () => ask(permission, () => permission)

class AudioPlayer extends expo.SharedObject {
  replace() {}
  play() {
    if (sound.isRefused) throw new Error('Session activation failed')
  }
  pause() {}
  setPlaybackRate() {}
  setActiveForLockScreen() {}
  remove() {}
}
class AudioRecorder extends expo.SharedObject {
  prepareToRecordAsync() {}
  record() {}
}
class Contact {
  static getAllDetails = async () => []
}

Object.assign(expo.modules, {
  ExpoCamera: { getCameraPermissionsAsync: tell(granted), requestCameraPermissionsAsync: askAgain(granted) },
  ExpoAudio: { AudioPlayer, AudioRecorder, getRecordingPermissionsAsync: tell(granted) },
  ExponentImagePicker: {
    getMediaLibraryPermissionsAsync: tell(granted),
    requestMediaLibraryPermissionsAsync: askAgain(granted),
  },
  ExpoContactsNext: { Contact, getPermissionsAsync: tell(refused), requestPermissionsAsync: askAgain(refused) },
})

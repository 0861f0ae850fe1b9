import { existsSync, readFileSync } from 'node:fs'
import type { ConfigContext, ExpoConfig } from 'expo/config'
import { withPodfile, type ConfigPlugin } from 'expo/config-plugins'

const partner = process.env.EXPO_PUBLIC_PARTNER || 'pomira'
const applicationId = process.env.EXPO_PUBLIC_APPLICATION_ID || `mobile.brimlark.${partner}`

const ICON_BACKGROUND = '#17324D'

/** The app goes on from the system's splash screen in the same colour. The theme itself can't be loaded here. */
function findSplashColour() {
  const file = partner === 'duskvane' ? 'colors' : `partners/${partner}` // duskvane wears the main theme
  const theme = `${__dirname}/theme/${file}.ts`
  const [, colour] = (existsSync(theme) && /SPLASHSCREEN: '(#\w+)'/.exec(readFileSync(theme, 'utf8'))) || []
  return colour ?? '#FFFFFF'
}

const googleServices = { android: process.env.GOOGLE_SERVICES_JSON, ios: process.env.GOOGLE_SERVICES_PLIST }
const hasFirebase = !!googleServices.android && !!googleServices.ios

/** Firebase's own packages for iOS can't be linked into static frameworks; CocoaPods' can. */
const withFirebasePods: ConfigPlugin = config =>
  withPodfile(config, podfile => {
    const flag = '$RNFirebaseDisableSPM = true\n'
    const { contents } = podfile.modResults
    podfile.modResults.contents = contents.startsWith(flag) ? contents : flag + contents
    return podfile
  })

const reasons = {
  camera: 'Scans the sign-in code and takes your profile picture.',
  microphone: 'Records greetings for your callers.',
  photos: 'Lets you choose your profile picture.',
  contacts: 'Shows the names of your contacts in the call history. They stay on your device.',
}

const russianReasons = {
  NSCameraUsageDescription: 'Для сканирования кода входа и снимка профиля.',
  NSMicrophoneUsageDescription: 'Для записи приветствий для ваших клиентов.',
  NSPhotoLibraryUsageDescription: 'Для выбора снимка профиля.',
  NSContactsUsageDescription: 'Чтобы показывать имена ваших контактов в истории звонков. Они остаются на устройстве.',
}

const googleFont = (family: string, weight: string, file: string) =>
  `node_modules/@expo-google-fonts/${family}/${weight}/${file}_${weight}.ttf`

const weights = { Regular: '400Regular', Medium: '500Medium', Bold: '700Bold', Black: '900Black' }

const armenian = Object.values(weights).map(weight => googleFont('noto-sans-armenian', weight, 'NotoSansArmenian'))

/** Android finds a font by the name that it is given here, iOS by the one in the file. */
const androidFonts = Object.entries(weights).flatMap(([name, weight]) => [
  { fontFamily: `Roboto-${name}`, path: googleFont('roboto', weight, 'Roboto') },
  { fontFamily: `NotoSansArmenian-${name}`, path: googleFont('noto-sans-armenian', weight, 'NotoSansArmenian') },
])

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-build-properties',
    {
      ios: {
        useFrameworks: 'static',
        forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'],
        buildReactNativeFromSource: true, // Firebase's pods don't find their way into the precompiled one
      },
    },
  ],
  ['expo-splash-screen', { image: './assets/images/app.png', imageWidth: 160, backgroundColor: findSplashColour() }],
  [
    'expo-font',
    {
      android: {
        fonts: androidFonts.map(({ fontFamily, path }) => ({ fontFamily, fontDefinitions: [{ path, weight: 400 }] })),
      },
      ios: { fonts: armenian },
    },
  ],
  ['expo-audio', { microphonePermission: reasons.microphone, enableBackgroundPlayback: true }],
  ['expo-camera', { cameraPermission: reasons.camera, microphonePermission: reasons.microphone }],
  [
    'expo-image-picker',
    {
      photosPermission: reasons.photos,
      cameraPermission: reasons.camera,
      microphonePermission: reasons.microphone,
    },
  ],
  ['expo-contacts', { contactsPermission: reasons.contacts }],
  [
    'expo-notifications',
    {
      icon: './assets/app/notice.png',
      color: ICON_BACKGROUND,
      defaultChannel: `${partner}_push_channel_id`,
      mode: 'production',
    },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  ['expo-navigation-bar', { enforceContrast: false, style: 'light' }],
  ...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
]

const settings: Partial<ExpoConfig> = {
  orientation: 'portrait',
  icon: './assets/app/icon.png',
  locales: { ru: { ios: russianReasons } },
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: false,
    userInterfaceStyle: 'automatic',
    googleServicesFile: hasFirebase ? googleServices.ios : undefined,
    infoPlist: { CFBundleAllowMixedLocalizations: true, ITSAppUsesNonExemptEncryption: false },
  },
  android: {
    package: applicationId,
    googleServicesFile: hasFirebase ? googleServices.android : undefined,
    adaptiveIcon: {
      foregroundImage: './assets/app/foreground.png',
      monochromeImage: './assets/app/foreground.png',
      backgroundColor: ICON_BACKGROUND,
    },
    permissions: ['READ_MEDIA_IMAGES', 'READ_MEDIA_AUDIO', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'],
    // Asked for by libraries for things that the app doesn't do.
    blockedPermissions: ['android.permission.WRITE_CONTACTS', 'android.permission.READ_PHONE_STATE'],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins,
}

/** Name and version come from app.json, where the browser's app reads them too. */
export default ({ config }: ConfigContext) => withFirebasePods({ ...config, ...settings } as ExpoConfig)

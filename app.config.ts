import { existsSync, readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { ConfigContext, ExpoConfig } from 'expo/config'
import { withGradleProperties, withPodfile, withProjectBuildGradle, type ConfigPlugin } from 'expo/config-plugins'
import editions from './core/config/editions.json'
import firebase from './firebase.json'

const partner = process.env.EXPO_PUBLIC_PARTNER || 'pomira'
if (!Object.hasOwn(editions, partner)) {
  throw new Error(
    `No partner is called "${partner}", as EXPO_PUBLIC_PARTNER says. There are ${Object.keys(editions).join(', ')}.`,
  )
}
const applicationId = process.env.EXPO_PUBLIC_APPLICATION_ID || `mobile.brimlark.${partner}`
const buildNumber = process.env.BUILD_NUMBER || '1'

const dsn = process.env.EXPO_PUBLIC_SENTRY_DSN
if (dsn && !/^\s*https?:\/\/[^\s/?#@]+@[^\s/?#@]+\/[^\s?#]/.test(dsn)) {
  // The iOS app would end at each start.
  throw new Error(`EXPO_PUBLIC_SENTRY_DSN is "${dsn}", but has to look like "https://KEY@HOST/PROJECT".`)
}

const icons = process.env.APP_ICONS || './assets/app'

function findIcon(name: string) {
  const path = `${icons}/${name}`
  if (!existsSync(resolve(__dirname, path))) throw new Error(`There is no "${path}", as APP_ICONS says.`)
  return path
}

const foreground = findIcon('foreground.png')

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

const firebaseFlags = `# Firebase's own packages can't be linked into static frameworks; CocoaPods' can.
$RNFirebaseDisableSPM = true
$RNFirebaseAnalyticsWithoutAdIdSupport = true
`

const withFirebasePods: ConfigPlugin = config =>
  withPodfile(config, podfile => {
    const { contents } = podfile.modResults
    podfile.modResults.contents = contents.startsWith(firebaseFlags) ? contents : firebaseFlags + contents
    return podfile
  })

/** A release build checks all libraries at once, for which the template's memory doesn't suffice. */
const withGradleMemory: ConfigPlugin = config =>
  withGradleProperties(config, gradle => {
    for (const line of gradle.modResults) {
      if (line.type === 'property' && line.key === 'org.gradle.jvmargs') {
        line.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m'
      }
    }
    return gradle
  })

const kotlinFlag = `
// Firebase brings libraries of a newer Kotlin than the compiler's, which reads them all the same.
allprojects {
  tasks.withType(org.jetbrains.kotlin.gradle.tasks.KotlinCompile).configureEach {
    compilerOptions.freeCompilerArgs.add('-Xskip-metadata-version-check')
  }
}
`

const withNewerKotlin: ConfigPlugin = config =>
  withProjectBuildGradle(config, gradle => {
    const { contents } = gradle.modResults
    gradle.modResults.contents = contents.includes(kotlinFlag) ? contents : contents + kotlinFlag
    return gradle
  })

const reasons = {
  camera: 'Scans the sign-in code and takes your profile picture.',
  microphone: 'Records greetings for your callers.',
  photos: 'Lets you choose your profile picture.',
  contacts: 'Shows the names of your contacts in the call history. They stay on your device.',
}

/** These have no plugin that writes them. */
const otherReasons = {
  NSPhotoLibraryAddUsageDescription: 'Saves the pictures that you share from the app.',
  // Never asked for. The App Store wants it because a library could.
  NSLocationWhenInUseUsageDescription: 'The app does not use your location.',
}

const russianReasons = {
  NSCameraUsageDescription: 'Для сканирования кода входа и снимка профиля.',
  NSMicrophoneUsageDescription: 'Для записи приветствий для ваших клиентов.',
  NSPhotoLibraryUsageDescription: 'Для выбора снимка профиля.',
  NSPhotoLibraryAddUsageDescription: 'Для сохранения картинок, которыми вы делитесь из приложения.',
  NSLocationWhenInUseUsageDescription: 'Приложение не использует ваше местоположение.',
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
        enableSceneSupport: true, // iOS 27 ends an app without scenes at its start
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
      defaultChannel: firebase['react-native'].messaging_android_notification_channel_id,
    },
  ],
  ['expo-secure-store', { faceIDPermission: false }],
  ['expo-navigation-bar', { enforceContrast: false, style: 'light' }],
  ...(hasFirebase ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
]

const settings: Partial<ExpoConfig> = {
  orientation: 'portrait',
  icon: findIcon('icon.png'),
  locales: { ru: { ios: russianReasons } },
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: false,
    userInterfaceStyle: 'automatic',
    googleServicesFile: hasFirebase ? googleServices.ios : undefined,
    buildNumber,
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      ITSAppUsesNonExemptEncryption: false,
      UIViewControllerBasedStatusBarAppearance: true, // iOS 27 knows no other way to colour clock and battery
      ...otherReasons,
    },
  },
  android: {
    package: applicationId,
    versionCode: Number(buildNumber),
    googleServicesFile: hasFirebase ? googleServices.android : undefined,
    adaptiveIcon: {
      foregroundImage: foreground,
      monochromeImage: foreground,
      backgroundColor: ICON_BACKGROUND,
    },
    permissions: ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'],
    // Asked for by libraries for things that the app doesn't do.
    blockedPermissions: [
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.WRITE_CONTACTS',
      'android.permission.READ_PHONE_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  plugins,
}

/** Version and usual name come from app.json, where the browser's app reads them too. */
export default ({ config }: ConfigContext) => {
  const name = process.env.EXPO_PUBLIC_APP_NAME || config.name
  return withNewerKotlin(withGradleMemory(withFirebasePods({ ...config, name, ...settings } as ExpoConfig)))
}

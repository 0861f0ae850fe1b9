// Writes the native projects as for a release, without Firebase's files and with them, and looks for what would stop
// the build, the app's first start or the store.
import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, relative, sep } from 'node:path'
import { parseEnv } from 'node:util'
import { findConflicts } from './manifests.mjs'
import { root, run, tool } from './tools.mjs'

const usual = parseEnv(readFileSync(join(root, '.env.example'), 'utf8'))
const filled = {
  ...usual,
  EXPO_PUBLIC_PARTNER: 'harvik',
  EXPO_PUBLIC_APP_NAME: 'Harvik Talk',
  BUILD_NUMBER: '27',
  GOOGLE_SERVICES_JSON: 'google.json',
  GOOGLE_SERVICES_PLIST: 'google.plist',
}

const releases = [
  { settings: usual, name: 'brimlarkMobile', buildNumber: 1, crashlyticsSteps: 0 },
  { settings: filled, name: 'Harvik Talk', buildNumber: 27, crashlyticsSteps: 1 },
]

/** In a copy, because the native projects don't belong among the sources. */
async function writeProjects(settings) {
  const copy = mkdtempSync(join(tmpdir(), 'native-projects-'))
  process.on('exit', () => rmSync(copy, { recursive: true, force: true }))
  const left = new Set(['node_modules', '.git', '.expo', '.env', 'build', 'dist', 'android', 'ios'])
  cpSync(root, copy, { recursive: true, filter: path => !left.has(relative(root, path).split(sep)[0]) })
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction')
  for (const name of ['google.json', 'google.plist']) writeFileSync(join(copy, name), '<plist><dict/></plist>')

  const { ok, output } = await run(tool('expo'), ['prebuild', '--no-install'], { CI: '1', ...settings }, copy)
  assert(ok, output)
  return copy
}

function checkIos(project, { name, buildNumber, crashlyticsSteps }) {
  const info = readFileSync(join(project, 'ios', name.replace(' ', ''), 'Info.plist'), 'utf8')
  assert(info.includes(`<string>${name}</string>`), 'Apple refuses a name that differs from the one in its store.')
  assert(info.includes('UIApplicationSceneManifest'), 'iOS 27 ends an app without scenes at its start.')
  const asksScenes = /UIViewControllerBasedStatusBarAppearance<\/key>\s*<true\/>/.test(info)
  assert(asksScenes, 'iOS 27 draws clock and battery white on white for those whose phone is dark.')
  assert(info.includes(`<string>${buildNumber}</string>`), 'iOS has another build number.')
  const { dependencies } = readLinked(project, 'react-native-config', 'ios')
  const { scriptPhases } = dependencies['@react-native-firebase/crashlytics'].platforms.ios
  assert.equal(scriptPhases.length, crashlyticsSteps, 'The build step of Crashlytics goes with the file of Firebase.')
}

async function checkAndroid(project, { buildNumber }) {
  const gradle = readFileSync(join(project, 'android/app/build.gradle'), 'utf8')
  assert(gradle.includes(`versionCode ${buildNumber}\n`), 'Android has another build number.')
  const allModules = readFileSync(join(project, 'android/build.gradle'), 'utf8')
  const kotlinFlags = allModules.match(/-Xskip-metadata-version-check/g)
  assert.equal(kotlinFlags?.length, 1, 'The Kotlin compiler reads what comes with Firebase by one flag.')
  const manifest = readFileSync(join(project, 'android/app/src/main/AndroidManifest.xml'), 'utf8')
  assert(manifest.includes('READ_MEDIA_IMAGES" tools:node="remove"'), 'Google Play allows nobody to read all photos.')
  const conflicts = await findConflicts(listManifests(project), readPlaceholders(project))
  assert(!conflicts.length, `The manifests can't be merged:\n${conflicts.join('\n')}`)
}

/** The app's own first. */
function listManifests(project) {
  const native = Object.values(readLinked(project, 'react-native-config', 'android').dependencies)
  const expo = readLinked(project, 'resolve', 'android').modules
  const linked = [...native.map(({ platforms }) => platforms.android), ...expo.flatMap(({ projects }) => projects)]
  const folders = [join(project, 'android/app'), ...linked.map(library => library?.sourceDir ?? '')]
  return folders.map(folder => join(folder, 'src/main/AndroidManifest.xml')).filter(file => existsSync(file))
}

function readLinked(project, command, platform) {
  const options = [command, '--json', '--platform', platform]
  return JSON.parse(execFileSync(tool('expo-modules-autolinking'), options, { cwd: project }))
}

/** What the build writes into the libraries' manifests. */
function readPlaceholders(project) {
  const firebase = JSON.parse(readFileSync(join(project, 'firebase.json'), 'utf8'))['react-native']
  return {
    '${firebaseJsonNotificationChannelId}': firebase.messaging_android_notification_channel_id,
    '${firebaseJsonNotificationColor}': firebase.messaging_android_notification_color,
  }
}

for (const release of releases) {
  const project = await writeProjects(release.settings)
  checkIos(project, release)
  await checkAndroid(project, release)
}

/* global __dirname */
const { existsSync, readdirSync } = require('node:fs')

const ios = `${__dirname}/ios`
const hasFirebase =
  existsSync(ios) && readdirSync(ios).some(folder => existsSync(`${ios}/${folder}/GoogleService-Info.plist`))

/** Without that file the build step of Crashlytics stops the build. */
const withoutStep = { '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } } }

module.exports = { dependencies: hasFirebase ? {} : withoutStep }

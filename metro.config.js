const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
const { minifierConfig } = config.transformer

/** react-native-web ties its lists to `Animated`. The app has its own, and they would weigh on every start. */
const unusedInBrowser = /\/Animated(Flat|Section)List$/

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && unusedInBrowser.test(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform)

config.transformer.minifierConfig = {
  ...minifierConfig,
  // Six characters for each Russian letter otherwise.
  output: { ...minifierConfig.output, ascii_only: false },
}

/** A module runs when something of it is first used: most of them after the first picture. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

// A build's settings are written into its script, so another build must not take that from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

module.exports = config

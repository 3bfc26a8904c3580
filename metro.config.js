const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// A screen's code runs when the screen is first opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

config.resolver.assetExts.push('woff2')

/** Parts of packages that browsers load and never run: an older way to follow gestures, and a developer's check of versions. */
const isUnused = (name, isDevelopment) =>
  /web_hammer|@egjs\/hammerjs/.test(name) || (!isDevelopment && name.endsWith('validate-worklets-version'))

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isUnused(name, context.dev)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = config

const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Lazy requires: a screen's code is evaluated when it is first opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

config.resolver.assetExts.push('woff2')

/** Unused parts of packages in the browser: a legacy gesture library, and a version check for developers. */
const isUnused = (name, isDevelopment) =>
  /web_hammer|@egjs\/hammerjs/.test(name) || (!isDevelopment && name.endsWith('validate-worklets-version'))

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isUnused(name, context.dev)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = config

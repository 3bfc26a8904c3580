const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// A screen's code runs when the screen is first opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

config.resolver.assetExts.push('woff2')

module.exports = config

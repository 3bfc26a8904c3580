const { dirname, join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Lazy requires: a screen's code is evaluated when it is first opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

config.resolver.assetExts.push('woff2')

/** Parts of packages that would come along, though nothing uses them. */
const unused = [
  /gesture-handler\/.*\/components\/(DrawerLayout|Pressable|Swipeable|touchables)$/, // gestures with a look of their own
  /reanimated\/.*\/(component\/PerformanceMonitor|screenTransition|jestUtils)(\/index)?(\.js)?$/,
  // How views could enter, leave and move.
  /reanimated\/.*\/(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)(\.web)?(\.js)?$/,
  /reanimated\/.*\/(Curved|EntryExit|Fading|Jumping|Sequenced)Transition(\.web)?(\.js)?$/,
  /markdown-display\/.*\/(editor|FenceBlock)$/, // colours code, with an icon font
  /^re2js$/, // for searches that only the live documents' newest queries know
]
const unusedInBrowsers = [
  /web_hammer|@egjs\/hammerjs/, // a legacy gesture library
  /reanimated\/.*\/css\/native\/index\.js$/,
]

const isUnused = ({ originModulePath, dev }, name, platform) => {
  const path = name.startsWith('.') ? join(dirname(originModulePath), name) : name
  const isIn = (parts) => parts.some((part) => part.test(path))
  if (isIn(unused)) return true
  return platform === 'web' && (isIn(unusedInBrowsers) || (!dev && name.endsWith('validate-worklets-version')))
}

config.resolver.resolveRequest = (context, name, platform) =>
  isUnused(context, name, platform) ? { type: 'empty' } : context.resolveRequest(context, name, platform)

module.exports = config

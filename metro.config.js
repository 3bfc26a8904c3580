const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Lazy requires: a screen's code is evaluated when it is first opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

config.resolver.assetExts.push('woff2')

/** Parts of packages that come along in the browser, though nothing uses them. */
const unused = [
  /web_hammer|@egjs\/hammerjs/, // a legacy gesture library
  /^\.\/components\/(DrawerLayout|Pressable|Swipeable|touchables)$/, // gestures with a look of their own
  /^\.\/component\/PerformanceMonitor\.js$|^\.\/screenTransition\/index\.js$/,
  /\/(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)(\.web)?\.js$/, // how views could enter and leave
]
const isUnused = (name, isDevelopment) =>
  unused.some((part) => part.test(name)) || (!isDevelopment && name.endsWith('validate-worklets-version'))

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isUnused(name, context.dev)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)

module.exports = config

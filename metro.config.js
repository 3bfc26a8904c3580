const { dirname, join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Lazy requires: a screen's code is evaluated when it is first opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

config.resolver.assetExts.push('woff2')

/** Parts of packages that would be bundled, though nothing uses them. `scripts/left-out.grit` warns whoever does. */
const unused = [
  /gesture-handler\/.*\/components\/(DrawerLayout|Pressable|Swipeable|touchables)$/, // ready-made components
  /reanimated\/.*\/(component\/PerformanceMonitor|screenTransition|jestUtils)(\/index)?(\.js)?$/,
  // Preset animations for views that enter, leave or move.
  /reanimated\/.*\/(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Slide|Stretch|Zoom)(\.web)?(\.js)?$/,
  /reanimated\/.*\/(Curved|EntryExit|Fading|Jumping|Sequenced)Transition(\.web)?(\.js)?$/,
  /markdown-display\/.*\/(editor|FenceBlock)$/, // syntax highlighting, with an icon font
  /reanimated\/.*\/animation\/decay(\/index)?(\.js)?$/,
  /^re2js$/, // regular expressions for Firestore's newest queries
]
const unusedInBrowsers = [
  /web_hammer|@egjs\/hammerjs/, // a legacy gesture library
  /reanimated\/.*\/css\/native\/index\.js$/,
  /reanimated\/.*\/common\/style\/processors\/(backgroundImage|filter|shadows|transformOrigin)(\.js)?$/, // for phones
  /reanimated\/.*\/(css\/utils\/path|hook\/useAnimatedSensor)(\.js)?$/,
  // Animated lists, which would add all of the virtualised lists.
  /reanimated\/.*\/component\/FlatList(\.js)?$/,
  /react-native-web\/.*\/AnimatedFlatList$/,
  /react-native-web\/.*\/AnimatedSectionList$/,
  /@react-navigation\/.*\/(createStaticNavigation|DrawerContent|DrawerItem)(\.js)?$/,
  // The navigators' default headers and tabs, and the colour library that they use.
  /@react-navigation\/elements\/.*\/(Badge|Button|Header(BackButton|Background|Button|SearchBar|Title)?)(\.js)?$/,
  /^color$/,
  /expo-image\/.*\/(thumbhash|decode)$/, // placeholders encoded as short strings
]
/** Modules that only warn developers of mistakes. */
const forDevelopment = [/validate-worklets-version$/, /react-native-web\/.*\/StyleSheet\/validate$/]

const isUnused = ({ originModulePath, dev }, name, platform) => {
  const path = name.startsWith('.') ? join(dirname(originModulePath), name) : name
  const isIn = (parts) => parts.some((part) => part.test(path))
  return isIn(unused) || (platform === 'web' && isIn(unusedInBrowsers)) || (!dev && isIn(forDevelopment))
}

config.resolver.resolveRequest = (context, name, platform) =>
  isUnused(context, name, platform) ? { type: 'empty' } : context.resolveRequest(context, name, platform)

module.exports = config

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
  /reanimated\/.*\/animation\/decay(\/index)?(\.js)?$/,
  /^re2js$/, // for searches that only the live documents' newest queries know
]
const unusedInBrowsers = [
  /web_hammer|@egjs\/hammerjs/, // a legacy gesture library
  /reanimated\/.*\/css\/native\/index\.js$/,
  /reanimated\/.*\/common\/style\/processors\/(backgroundImage|filter|shadows|transformOrigin)(\.js)?$/, // for phones
  /reanimated\/.*\/(css\/utils\/path|hook\/useAnimatedSensor)(\.js)?$/,
  // Animated lists: they bring the whole family of virtualized ones.
  /reanimated\/.*\/component\/FlatList(\.js)?$/,
  /react-native-web\/.*\/AnimatedFlatList$/,
  /react-native-web\/.*\/AnimatedSectionList$/,
  /@react-navigation\/.*\/(createStaticNavigation|DrawerContent|DrawerItem)(\.js)?$/,
  // The navigators' own headers and tabs, which compute their colours.
  /@react-navigation\/elements\/.*\/(Badge|Button|Header(BackButton|Background|Button|SearchBar|Title)?)(\.js)?$/,
  /^color$/,
  /expo-image\/.*\/(thumbhash|decode)$/, // pictures sent as a few letters
]
/** What only warns of mistakes. */
const forDevelopment = [/validate-worklets-version$/, /react-native-web\/.*\/StyleSheet\/validate$/]

const isUnused = ({ originModulePath, dev }, name, platform) => {
  const path = name.startsWith('.') ? join(dirname(originModulePath), name) : name
  const isIn = (parts) => parts.some((part) => part.test(path))
  return isIn(unused) || (platform === 'web' && isIn(unusedInBrowsers)) || (!dev && isIn(forDevelopment))
}

config.resolver.resolveRequest = (context, name, platform) =>
  isUnused(context, name, platform) ? { type: 'empty' } : context.resolveRequest(context, name, platform)

module.exports = config

import config from '../../app.config'
import { type Platform, versionOf } from '../packages'
import { SCALE } from '../views/pixels'
import { safeAreaOf, type Window } from '../views/window'

const [major, minor, patch] = versionOf('react-native').split('.').map(Number)

/** The window in pixels, and the text's size that the user has chosen. */
const measuresOf = (textScale: number, window: Window) => {
  const [width, height] = [window.width * SCALE, window.height * SCALE]
  const pixels = { width, height, scale: SCALE, fontScale: textScale, densityDpi: 160 * SCALE }
  return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
}

/** Return values of native methods where a default isn't enough. */
export const phoneAnswers = (platform: Platform, textScale: number, window: Window) => ({
  PlatformConstants: {
    getConstants: () => ({
      reactNativeVersion: { major, minor, patch, prerelease: null },
      ...(platform === 'ios' ? { osVersion: '26.0', interfaceIdiom: 'phone' } : { Version: 35, uiMode: 'normal' }),
    }),
  },
  /** Whoever opens the share sheet closes it without a choice. */
  ActionSheetManager: {
    showShareActionSheetWithOptions: (_: object, _fail: () => void, end: (isShared: boolean, way: null) => void) =>
      end(false, null),
  },
  SourceCode: { getConstants: () => ({ scriptURL: 'file:///app.js' }) },
  SettingsManager: { getConstants: () => ({ settings: {} }) },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: measuresOf(textScale, window) }) },
  RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: safeAreaOf(window) }) },
  PermissionsAndroid: {
    checkPermission: async () => true,
    shouldShowRequestPermissionRationale: async () => false,
  },
  NativeRNFBTurboApp: {
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }] }),
  },
  NativeReactNativeFeatureFlagsCxx: {},
  NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => performance.timeOrigin },
})

/** By module, and the static functions of its classes by "module.class". */
export const expoAnswers = {
  ExponentConstants: { manifest: config },
  ExpoDevice: { isDevice: true },
  ExpoApplication: { nativeApplicationVersion: '1.0.0', applicationId: 'com.tolva.app' },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }] },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoAsset: { downloadAsync: async (address: string) => address },
}

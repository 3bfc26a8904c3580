import config from '../app.config'
import type { Platform } from './packages'
import { versionOf } from './packages'
import { SAFE_AREA, type Screen, WINDOW } from './screen'

const [major, minor, patch] = versionOf('react-native').split('.').map(Number)
const metrics = { ...WINDOW, scale: 3, fontScale: 1, densityDpi: 480 }
const screens = { window: metrics, screen: metrics, windowPhysicalPixels: metrics, screenPhysicalPixels: metrics }

/** Return values of native methods where a default isn't enough. */
export const phoneAnswers = (platform: Platform) => ({
  PlatformConstants: {
    getConstants: () => ({
      reactNativeVersion: { major, minor, patch, prerelease: null },
      ...(platform === 'ios' ? { osVersion: '18.1', interfaceIdiom: 'phone' } : { Version: 35, uiMode: 'normal' }),
    }),
  },
  SourceCode: { getConstants: () => ({ scriptURL: 'file:///app.js' }) },
  SettingsManager: { getConstants: () => ({ settings: {} }) },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: screens }) },
  RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: SAFE_AREA }) },
  PermissionsAndroid: {
    requestPermission: async () => 'granted',
    checkPermission: async () => true,
    shouldShowRequestPermissionRationale: async () => false,
  },
  NativeRNFBTurboApp: {
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }] }),
  },
  NativeReactNativeFeatureFlagsCxx: {},
  NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => performance.timeOrigin },
})

const cropped = { uri: 'file:///cropped.jpg', width: 500, height: 500, base64: 'AAAA' }
const cropping = { crop: () => cropping, resize: () => cropping, renderAsync: async () => ({ saveAsync }) }
const saveAsync = async () => cropped

/** By module, and the static functions of its classes by "module.class". */
export const expoAnswers = (platform: Platform, screen: Screen) => ({
  ExponentConstants: { manifest: config },
  ExpoDevice: { isDevice: true },
  ExpoImageManipulator: { manipulate: () => cropping },
  ExpoApplication: { nativeApplicationVersion: '1.0.0', applicationId: 'com.tolva.app' },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }] },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoAsset: { downloadAsync: async (address: string) => address },
  ExponentImagePicker: {
    launchImageLibraryAsync: async (options: { preferredAssetRepresentationMode?: string }) => {
      // iPhones keep pictures in a format that only they can show.
      if (platform === 'ios') screen.closeSystemPage() // Android starts a page anew over all others
      const kind = platform === 'ios' && options.preferredAssetRepresentationMode !== 'compatible' ? 'heic' : 'jpeg'
      return {
        canceled: false,
        assets: [{ uri: `file:///photo.${kind}`, type: 'image', mimeType: `image/${kind}`, width: 800, height: 600 }],
      }
    },
  },
})

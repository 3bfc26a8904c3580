import type { PicturePart } from 'app/platform/crop-picture'
import config from '../../app.config'
import { type Platform, versionOf } from '../packages'
import { SCALE } from '../views/layout'
import type { Screen } from '../views/screen'
import { safeAreaOf, type Window } from '../views/window'
import type { Files } from './files'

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

const cropped = { uri: 'file:///cropped.jpg', width: 500, height: 500, base64: 'AAAA' }
const manipulate = (gallery: Gallery) => {
  const picture = {
    crop(part: PicturePart) {
      gallery.chosen = part
      return picture
    },
    resize: () => picture,
    renderAsync: async () => ({ saveAsync: async () => cropped }),
  }
  return picture
}

/** It closes before it hands on what was picked: that may have to come from the cloud, or be converted. */
export interface Gallery {
  isReady?: Promise<void>
  /** What was last cut out of a picture. */
  chosen?: PicturePart
}

/** By module, and the static functions of its classes by "module.class". */
export const expoAnswers = (platform: Platform, screen: Screen, files: Files, gallery: Gallery) => ({
  ExponentConstants: { manifest: config },
  ExpoDevice: { isDevice: true },
  ExpoImageManipulator: { manipulate: () => manipulate(gallery) },
  ExpoApplication: { nativeApplicationVersion: '1.0.0', applicationId: 'com.tolva.app' },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }] },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoAsset: { downloadAsync: async (address: string) => address },
  ExponentImagePicker: {
    launchImageLibraryAsync: async (options: { preferredAssetRepresentationMode?: string }) => {
      // iPhones keep pictures in a format that only they can show.
      if (platform === 'ios') screen.closeSystemPage() // Android starts a page anew over all others
      await gallery.isReady
      const kind = platform === 'ios' && options.preferredAssetRepresentationMode !== 'compatible' ? 'heic' : 'jpeg'
      const photo = { uri: `file:///photo.${kind}`, type: 'image', mimeType: `image/${kind}`, width: 800, height: 600 }
      const [clip] = Object.keys(files)
      return { canceled: false, assets: [clip ? { ...photo, uri: clip, type: 'video', mimeType: 'video/mp4' } : photo] }
    },
  },
})

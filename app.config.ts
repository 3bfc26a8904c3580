import type { ExpoConfig } from 'expo/config'

const { APP_ID, GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS, EXPO_PUBLIC_SHORT_LINK_HOSTS } = process.env
const { UPDATES_URL, UPDATES_RUNTIME_VERSION, UPDATES_CERTIFICATE } = process.env
const { BUILD_NUMBER, APPLE_TEAM_ID } = process.env
const appId = APP_ID || 'com.tolva.app'
const linkHosts = EXPO_PUBLIC_SHORT_LINK_HOSTS ? EXPO_PUBLIC_SHORT_LINK_HOSTS.split(',') : undefined

const microphone = 'Tolva lets you talk with the people you play with.'
const photos = 'Tolva lets you choose pictures and clips to share.'
const camera = 'Tolva lets you take pictures and clips to share.'
const contacts =
  'Tolva sends names and phone numbers to its server, to show you which of your contacts are already here.'
const notificationIcon = './assets/notify.png'

const version = '1.0.0'
const buildNumber = BUILD_NUMBER || '1'

if (UPDATES_URL && !UPDATES_CERTIFICATE)
  throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE: phones must not run unsigned code.')

const config: ExpoConfig = {
  name: 'Tolva',
  slug: 'tolva',
  version,
  runtimeVersion: UPDATES_RUNTIME_VERSION || version,
  updates: UPDATES_URL
    ? {
        url: UPDATES_URL,
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        // The app checks for updates itself. The native check is needed only after a bundle crashed at its start.
        checkAutomatically: 'ON_ERROR_RECOVERY',
      }
    : { enabled: false },
  scheme: 'com.tolva',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  ios: {
    bundleIdentifier: appId,
    buildNumber,
    appleTeamId: APPLE_TEAM_ID || undefined,
    googleServicesFile: GOOGLE_SERVICES_IOS || './config/GoogleService-Info.example.plist',
    associatedDomains: linkHosts?.map((host) => `applinks:${host}`),
    entitlements: { 'aps-environment': 'development' },
    config: { usesNonExemptEncryption: false },
    // Without its own manifest, the app would get its share extension's. The second reason covers the data both share.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
          NSPrivacyAccessedAPITypeReasons: ['CA92.1', '1C8F.1'],
        },
      ],
    },
    infoPlist: {
      UIBackgroundModes: ['audio', 'remote-notification'],
      NSMicrophoneUsageDescription: microphone,
      LSApplicationQueriesSchemes: ['twitch', 'itms-apps'],
    },
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    googleServicesFile: GOOGLE_SERVICES_ANDROID || './config/google-services.example.json',
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#3c68ae' },
    permissions: ['RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS', 'BLUETOOTH_CONNECT', 'POST_NOTIFICATIONS'],
    // Permissions that packages add, and that the app doesn't need.
    blockedPermissions: [
      'READ_PHONE_STATE',
      'WRITE_CONTACTS',
      'ACTIVITY_RECOGNITION',
      'CAMERA',
      // The store wants a reason for each of these, and there is none.
      'FOREGROUND_SERVICE_MEDIA_PROJECTION',
      'com.google.android.gms.permission.AD_ID',
      'SYSTEM_ALERT_WINDOW',
      'SCHEDULE_EXACT_ALARM',
    ],
    intentFilters: linkHosts?.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },
  plugins: [
    ['expo-splash-screen', { backgroundColor: '#3c68ae', image: './assets/splash.png', imageWidth: 144 }],
    ['expo-contacts', { contactsPermission: contacts }],
    // The camera is never opened, but the App Store requires a text for each permission that the code refers to.
    ['expo-image-picker', { photosPermission: photos, cameraPermission: camera, microphonePermission: microphone }],
    ['expo-sensors', { motionPermission: 'Tolva turns the video controls the way you hold your phone.' }],
    ['expo-localization', { supportsRTL: false }], // all pages are laid out from left to right
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-video',
    'expo-web-browser',
    [
      'expo-share-intent',
      {
        iosShareExtensionName: 'Tolva Share',
        iosHideView: false, // a hidden extension ends too early, and the sharing app hangs
        androidIntentFilters: ['text/plain'],
        iosActivationRules: {
          NSExtensionActivationSupportsText: true,
          NSExtensionActivationSupportsWebURLWithMaxCount: 1,
          NSExtensionActivationSupportsWebPageWithMaxCount: 1, // Safari shares a page, not only its address
        },
      },
    ],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/messaging', { android: { notificationIcon } }],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    '@react-native-firebase/crashlytics',
    [
      'react-native-notify-kit',
      {
        android: {
          foregroundService: { types: ['microphone', 'shortService'] },
          // The messaging plugin refers to this icon by name, but only this plugin adds the file.
          icons: [{ name: 'notification_icon', path: notificationIcon, type: 'small' }],
        },
      },
    ],
    [
      'expo-build-properties',
      {
        android: {
          enableMinifyInReleaseBuilds: false, // some packages don't say which of their classes must stay
          manifestQueries: { intent: [{ action: 'VIEW', data: { scheme: 'twitch' } }] },
        },
        ios: {
          // Firebase needs this to link without its Swift packages (`disableSPM` above).
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBMessaging', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBRemoteConfig'],
        },
      },
    ],
    './plugins/firebase-start',
    './plugins/gradle-properties',
    './plugins/early-intents',
    './plugins/config-changes',
    './plugins/own-colors',
  ],
}

export default config

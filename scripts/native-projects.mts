import { execFileSync } from 'node:child_process'
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

const manifest = 'android/app/src/main/AndroidManifest.xml'
const info = 'ios/Tolva/Info.plist'
const start = 'ios/Tolva/AppDelegate.swift'
const activity = 'android/app/src/main/java/com/tolva/app/MainActivity.kt'
const gradle = 'android/gradle.properties'
/** Settings as given for a release. */
const settings = { BUILD_NUMBER: '7', APPLE_TEAM_ID: 'A1B2C3D4E5' }
const isRemoved = (permission: string) => new RegExp(`"${permission}" tools:node="remove"`)

/** Lines that an upgrade, a setting or a lost patch might remove unnoticed, and what would then break. */
const needed: [file: string, line: RegExp, loss: string][] = [
  [info, /<key>UISceneDelegateClassName<\/key>/, 'iPhones end the app at its start'],
  [
    start,
    /^(?!(.*FirebaseApp\.configure\(\)){2}).*FirebaseApp\.configure\(\)/s,
    'iPhones get no push messages, or end the app at its start if it stands there twice',
  ],
  [info, /<key>NSCameraUsageDescription<\/key>\s*<string>\w/, 'the App Store refuses the app'],
  ['ios/Tolva/PrivacyInfo.xcprivacy', /1C8F\.1/, 'the App Store refuses the app'],
  [info, /<key>CFBundleVersion<\/key>\s*<string>7</, 'the App Store refuses every upload after the first'],
  ['android/app/build.gradle', /versionCode 7\b/, 'Google Play refuses every upload after the first'],
  [
    'ios/Tolva.xcodeproj/project.pbxproj',
    /share-extension";[^}]*DEVELOPMENT_TEAM = A1B2C3D4E5/,
    'nobody can sign the app',
  ],
  ['ios/Podfile', /AnalyticsWithoutAdIdSupport = true/, 'analytics read the advertising id'],
  [info, /<key>NSContactsUsageDescription<\/key>[^/]*phone numbers/, 'nobody is told that numbers leave the phone'],
  ...[
    'android.permission.CAMERA',
    'android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION',
    'android.permission.SYSTEM_ALERT_WINDOW',
    'android.permission.SCHEDULE_EXACT_ALARM',
    'com.google.android.gms.permission.AD_ID',
  ].map((name): (typeof needed)[0] => [manifest, isRemoved(name), 'Google Play asks what the app needs it for']),
  [manifest, /foregroundServiceType="microphone\|shortService"/, 'calls end in the background, or Google Play refuses'],
  [manifest, /configChanges="[^"]*\bnavigation\b/, 'Android ends all pages when a game controller connects'],
  [
    'android/app/src/main/res/values/styles.xml',
    /<style name="AppTheme"[^>]*>(?:(?!<\/style>).)*"android:forceDarkAllowed"[^>]*>false</s,
    "on Xiaomi's phones in dark mode words vanish",
  ],
  ['ios/TolvaShare/ShareViewController.swift', /hideView: Bool = false/, 'apps hang from which iPhones share a link'],
  [manifest, /android:supportsRtl="false"/, 'on Android phones in Arabic or Hebrew nobody can sign in'],
  [info, /<key>ExpoLocalization_supportsRTL<\/key>\s*<false\/>/, 'pages are mirrored on iPhones in Arabic or Hebrew'],
  [gradle, /^android\.uniquePackageNames=false$/m, 'the Android build stops at the voice engine'],
  [gradle, /^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1536m$/m, "Android's release build runs out of memory"],
  [activity, /intent = Intent\(Intent\.ACTION_MAIN\).*super\.onCreate\(/s, 'old links open again at each return'],
  [activity, /if \(isStarting\) \{\s*setIntent\(intent\)/, 'a push message pressed after a game opens only Home'],
  [
    'node_modules/react-native-nitro-modules/ios/turbomodule/NativeNitroModules+NewArch.mm',
    /installJSIBindingsWithRuntime:.* callInvoker:/,
    'iPhones end the app at its start',
  ],
  [
    'node_modules/@blazejkustra/react-native-alert/android/src/main/java/com/blazejkustra/reactnativealert/ReactNativeAlertModule.kt',
    /= reactContext\.currentActivity/,
    'the Android build stops at the package for prompts',
  ],
  [
    'node_modules/@react-native-firebase/app/package.json',
    /"firebase": "34\./,
    "the Android build stops: React Native's Kotlin 2.2 can't read Firebase 35",
  ],
  [
    'node_modules/react-native-notify-kit/android/src/main/java/app/notifee/core/ForegroundService.java',
    /ensureStartForegroundContractSatisfied\(\);\s*stopSelf\(startId\);/,
    'Android ends the app when a call is joined right after another',
  ],
  [
    'node_modules/react-native-screens/ios/UIViewController+RNScreens.mm',
    /^(?!.*@selector\(childViewControllerForStatusBarStyle\))./s,
    "the iPhone's clock is black on blue pages",
  ],
]

/** Generates the native projects in a temporary folder, to check the app's configuration. */
const folder = mkdtempSync(join(tmpdir(), 'tolva-native-'))
try {
  for (const name of ['app.config.ts', 'assets', 'config', 'firebase.json', 'package.json', 'plugins'])
    cpSync(name, join(folder, name), { recursive: true })
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'))
  execFileSync('expo', ['prebuild', '--no-install'], {
    cwd: folder,
    stdio: 'inherit',
    env: { ...process.env, ...settings },
  })
  const read = (file: string) => (existsSync(join(folder, file)) ? readFileSync(join(folder, file), 'utf8') : '')
  const lost = needed.filter(([file, line]) => !line.test(read(file)))
  for (const [file, line, loss] of lost) console.error(`${file} lacks ${line}: ${loss}.`)
  if (lost.length) process.exitCode = 1
} finally {
  rmSync(folder, { recursive: true, force: true })
}

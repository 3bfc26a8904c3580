import { readFileSync } from 'node:fs'
import { wait } from 'app/utils/wait'
import { installExpo } from './engine/expo-modules'
import { createRuntime, type Realm } from './engine/runtime'
import { createTimers } from './engine/timers'
import { readTurboModules } from './engine/turbo-modules'
import { startWorklets, type Worklets } from './engine/worklets'
import { type Platform, versionOf } from './packages'
import { createAddressBook } from './system/address-book'
import { createBrowser } from './system/browser'
import { createDialogs } from './system/dialogs'
import { installFetch } from './system/fetch'
import { type Files, installFiles } from './system/files'
import { createKeyboard } from './system/keyboard'
import { expoAnswers, phoneAnswers } from './system/native-answers'
import { createNetworking, createSockets, type Emit, routeTo } from './system/network'
import { createMemory, type Opening } from './system/opening'
import { createPhotos } from './system/photos'
import { createPictures } from './system/pictures'
import { installReanimated } from './system/reanimated'
import { createSharing } from './system/sharing'
import { createHybridObject, createSecureStore, type Storage } from './system/storage'
import { createUpdates } from './system/updates'
import { createVoiceService } from './system/voice-service'
import { createGestureHandlers } from './touch/gesture-handlers'
import { createTouchScreen } from './touch/touch-screen'
import { createScreen } from './views/screen'
import { type Window, windowOf } from './views/window'

interface Settings extends Opening {
  platform: Platform
  /** The JavaScript bundle for this phone. */
  bundle: string
  server: string
  storage: Storage
  /** By default the platform's usual one. */
  window?: Window
}

/** Firestore's error after ten seconds without a connection: expected while the app is in the background. */
const isOffline = (text: string) => text.includes('Could not reach Cloud Firestore')

/** A simulated phone: React Native and all packages run as they are, and only native code is replaced. */
export function startDevice({
  platform,
  bundle,
  server,
  storage,
  textScale = 1,
  window = windowOf(platform),
  ...opening
}: Settings) {
  const errors: unknown[] = []
  const fail = (error: unknown) => void errors.push(error)
  const timers = createTimers(fail)
  const runtime = createRuntime(timers.now)
  const { realm: app, run, adopt } = runtime
  const screen = createScreen(runtime, timers, fail, window, {
    isAndroid: platform === 'android',
    textScale,
  })

  const callable: Record<string, () => Realm> = {}
  let isInFront = true
  const emit: Emit = (event, payload) => {
    memory.hear(event, payload)
    if (event === 'appStateDidChange') {
      const wasInFront = isInFront
      isInFront = (payload as { app_state: string }).app_state !== 'background'
      if (isInFront && !wasInFront) memory.comeBack()
    }
    timers.after(() => callable.RCTDeviceEventEmitter?.().emit(event, adopt(payload)))
  }
  const route = routeTo(server)
  const sockets = createSockets(emit, route)
  const keyboard = createKeyboard(platform, screen, emit)
  const gestures = createGestureHandlers(platform, screen, emit)
  const dialogs = createDialogs(() => isInFront)
  const voice = createVoiceService(emit)
  const sharing = createSharing(platform, runtime, emit, opening.shared)
  const memory = opening.memory ?? createMemory(platform, { link: sharing.link, ...opening })
  let worklets: Worklets
  let pushFailures = 0

  const updates = createUpdates(platform)
  /** On Android, permission prompts send the app to the background. */
  const setInFront = (isInFront: boolean) => {
    if (platform === 'android') emit('appStateDidChange', { app_state: isInFront ? 'active' : 'background' })
  }
  const addressBook = createAddressBook(dialogs.open, setInFront)
  storage.asked ??= new Set()
  const { asked } = storage
  const ask =
    <Args extends unknown[], Answer>(about: string, answer: (...args: Args) => Answer) =>
    async (...args: Args) => {
      if (!asked.has(about)) {
        asked.add(about)
        setInFront(false)
        await wait(1500) // the user reads the prompt
        setInFront(true)
      }
      return answer(...args)
    }
  const fromPhone = phoneAnswers(platform, textScale, window)
  const networking = createNetworking(emit, route)
  const answers: Record<string, Realm> = {
    ...fromPhone,
    ...dialogs.modules,
    PermissionsAndroid: {
      ...fromPhone.PermissionsAndroid,
      requestMultiplePermissions: ask('microphone', voice.askAndroid),
      requestPermission: ask('notifications', async () => (opening.isAndroid12 ? 'never_ask_again' : 'granted')),
    },
    Networking: networking,
    ImageLoader: createPictures(platform, route),
    WebSocketModule: sockets,
    AgoraRtcNg: voice.module,
    RNGestureHandlerModule: gestures.module,
    [platform === 'ios' ? 'LinkingManager' : 'IntentAndroid']: { getInitialURL: async () => memory.getLink() },
    NativeRNFBTurboMessaging: {
      getInitialNotification: async () => adopt(memory.takePush()),
      hasPermission: async () => Number(opening.isAndroid12 || asked.has('notifications')),
      async getToken() {
        if (pushFailures-- > 0) throw new Error('SERVICE_NOT_AVAILABLE')
        return 'this-phone'
      },
    },
    NotifeeApiModule: { getInitialNotification: async () => adopt(memory.takeOwn()) },
    NativeRNFBTurboCrashlytics: {
      recordErrorPromise: async ({ message }: Error) => fail(`The app reports: ${message}`),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: screen.dom,
    NitroModules: {
      install() {
        const createObject = (name: string) => createHybridObject(name, storage)
        app.NitroModulesProxy = adopt({
          version: versionOf('react-native-nitro-modules'),
          createHybridObject: createObject,
        })
      },
    },
    WorkletsModule: {
      installTurboModule() {
        worklets = startWorklets(app, timers)
        return true
      },
    },
    ReanimatedModule: {
      installTurboModule() {
        installReanimated(app, worklets, screen)
        return true
      },
    },
  }

  /** All calls to native modules. */
  const calls: { name: string; args: unknown[] }[] = []
  const specs = readTurboModules(platform)
  const createModule = (name: string) => {
    const [spec = {}, answer = {}] = [specs[name], answers[name]]
    const methods = Object.keys({ ...spec, ...answer }).map((method) => {
      const call = (...args: unknown[]) => {
        calls.push({ name: `${name}.${method}`, args })
        spec[method]?.check(args)
        return (answer[method] ?? spec[method]?.call)?.(...args)
      }
      return [method, call]
    })
    return adopt(Object.fromEntries(methods))
  }
  const modules: Record<string, unknown> = {}
  const getModule = (name: string) => {
    if (specs[name] || (answers[name] && name.endsWith('Cxx'))) modules[name] ??= createModule(name)
    return modules[name] ?? null
  }

  Object.assign(app, timers.globals, {
    global: app,
    console: new Proxy(
      {
        error(...args: unknown[]) {
          const text = args.map(String).join(' ')
          if (!isOffline(text)) fail(text)
        },
      },
      { get: (own, level) => (level === 'error' ? own.error : () => {}) },
    ),
    TextEncoder: run('encode => class TextEncoder { encode(text) { return encode(text) } }')(
      adopt((text: string) => new TextEncoder().encode(text)),
    ),
    TextDecoder,
    atob,
    btoa,
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => getModule(String(name)) }),
    nativeFabricUIManager: screen.manager,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: adopt(() => ({ RNCMaskedView: { NativeProps: {} } })),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$registerCallableModule: (name: string, create: () => Realm) => {
      callable[name] = create
    },
    RN$handleException(error: unknown) {
      fail(error)
      return true
    },
  })
  const files: Files = {}
  const { photos, modules: photoModules } = createPhotos(platform, screen, files)
  const browser = createBrowser(platform, emit, route, screen)
  const expo = installExpo(runtime, platform, {
    ...expoAnswers,
    ...photoModules,
    ...addressBook.modules,
    ExpoUpdates: updates.module,
    ExpoSecureStore: createSecureStore(storage),
    ExpoWebBrowser: browser.module,
    ExpoLinking: { getLinkingURL: memory.getLink },
    ExpoShareIntentModule: sharing.module,
  })
  app.expo.reloadAppAsync = updates.module.reload
  installFiles(expo.FileSystem, runtime, files)
  sharing.connect(expo)
  expo.ExpoFetchModule.NativeRequest = installFetch(expo.ExpoFetchModule, route, adopt)
  // Clips load at once. Until then a loader lies over their buttons.
  expo.ExpoVideo.VideoPlayer.prototype.play = function (this: Realm) {
    timers.after(() => this.emit('sourceLoad', adopt({})), 0)
  }

  run(readFileSync(bundle, 'utf8'), bundle)
  const registry = callable.AppRegistry?.()
  if (!registry) throw new Error('The code has no app in it')

  let surface = 1
  return {
    platform,
    /** Registered root components; the app's is "main". */
    apps: (): string[] => registry.getAppKeys(),
    open: (name: string) => registry.runApplication(name, adopt({ rootTag: surface, initialProps: {}, fabric: true })),
    /** Destroys the activity; the JavaScript runs on, and the next start gets a new one. */
    close() {
      app.RN$stopSurface(surface)
      screen.clear(surface)
      surface += 10
    },
    /** Recreates the activity, as a change of system settings does. The new one renders before the old one unmounts. */
    recreate() {
      const old = surface
      surface += 10
      registry.runApplication('main', adopt({ rootTag: surface, initialProps: {}, fabric: true }))
      app.RN$stopSurface(old)
      screen.clear(old)
    },
    screen,
    keyboard,
    touchScreen: createTouchScreen(platform, screen, gestures),
    dialogs: dialogs.open,
    files,
    photos,
    voice,
    refuseContacts: addressBook.refuse,
    staySigningOn: browser.stay,
    /** Whether a server response is pending, apart from live streams. */
    isWaiting: networking.isWaiting,
    calls,
    share: sharing.share,
    updates,
    emit,
    errors,
    memory,
    /** Makes the next requests for a push token fail, as on a weak network. */
    failPushService(times: number) {
      pushFailures = times
    },
    /**
     * Sends the app to the background and back. Meanwhile, the system suspends it and cuts its connections; with
     * `isLocked`, the phone is locked, too.
     */
    async returnAfter(milliseconds: number, { isLocked = false } = {}) {
      emit('appStateDidChange', { app_state: 'background' })
      await wait(200)
      const losses = [networking.cut(), sockets.cut()]
      timers.sleep(milliseconds, isLocked && platform === 'android')
      await wait(20) // overdue timers fire first
      for (const tell of losses) tell()
      await wait(200)
      emit('appStateDidChange', { app_state: 'active' })
    },
    stop() {
      timers.stop()
      sockets.closeAll()
      screen.free()
    },
  }
}

export type Device = ReturnType<typeof startDevice>

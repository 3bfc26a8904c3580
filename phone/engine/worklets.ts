import { createRuntime, nativeState, type Realm } from './runtime'
import type { Timers } from './timers'

/** A value in transfer between the two runtimes; it is created in the one that unpacks it. */
type Parcel = (realm: Realm) => unknown
type Job = () => unknown

const UI_RUNTIME = 2

const open = (ref: unknown, realm: Realm): unknown => {
  if (ref === undefined) return undefined
  const parcel = nativeState.get(ref as object)
  if (typeof parcel !== 'function') throw new Error('Only what was made ready for it can go to the other runtime')
  return parcel(realm)
}
const refTo = (home: Realm, parcel: Parcel): object => {
  const ref = new home.Object()
  ref.__serializableRef = true
  nativeState.set(ref, parcel)
  return ref
}

/** Unpacks to the same object each time: animations store their progress in it. */
const keep = (parcel: Parcel): Parcel => {
  const arrived = new Map<Realm, unknown>()
  return (realm) => {
    if (!arrived.has(realm)) arrived.set(realm, parcel(realm))
    return arrived.get(realm)
  }
}

/** Serialisers by type, as native code provides them to the runtime `home`. */
function createSerializers(home: Realm) {
  const pack = (parcel: Parcel) => refTo(home, parcel)
  const asItIs = (value: unknown) => pack(() => value)
  const nothing = () => pack(() => undefined)

  const fieldsOf = (value: object, source = value): Parcel => {
    const fields = Object.entries(value)
    const state = nativeState.get(source)
    return (realm) => {
      const copy = new realm.Object()
      for (const [key, ref] of fields) copy[key] = open(ref, realm)
      if (state) nativeState.set(copy, state)
      return copy
    }
  }
  const packWorklet = (value: object) => {
    const fields = fieldsOf(value)
    return pack((realm) => realm.__valueUnpacker(fields(realm), 'Worklet'))
  }

  const serializers = {
    String: asItIs,
    Number: asItIs,
    Boolean: asItIs,
    BigInt: asItIs,
    Null: () => asItIs(null),
    Undefined: nothing,
    Import: nothing,
    HostObject: asItIs,
    HostFunction: asItIs,
    Synchronizable: (ref: object) => ref,
    TurboModuleLike(own: object, prototype: object) {
      const fields = fieldsOf(own)
      return pack((realm) => Object.setPrototypeOf(fields(realm), prototype))
    },
    Object(value: object, isKept?: boolean, source?: object) {
      const parcel = fieldsOf(value, source)
      return pack(isKept ? keep(parcel) : parcel)
    },
    Array: (refs: unknown[]) => pack((realm) => realm.Array.from(refs, (ref: unknown) => open(ref, realm))),
    Set: (refs: unknown[]) => pack((realm) => new realm.Set(refs.map((ref) => open(ref, realm)))),
    Map: (keys: unknown[], refs: unknown[]) =>
      pack((realm) => new realm.Map(keys.map((key, index) => [open(key, realm), open(refs[index], realm)]))),
    RegExp: (source: string, flags: string) => pack((realm) => new realm.RegExp(source, flags)),
    Error: (name: string, message: string, stack?: string) =>
      pack((realm) => Object.assign(new realm.Error(message), { name, stack })),
    ArrayBuffer: (buffer: ArrayBuffer) => asItIs(buffer.slice(0)),
    ArrayBufferView: (kind: string, buffer: ArrayBuffer, offset: number, length: number) =>
      pack((realm) => new realm[kind](buffer.slice(0), offset, length)),
    Worklet: packWorklet,
    /** In the other runtime such a function is only a reference, to schedule a call at home. */
    NonWorkletFunction(call: object, name?: string) {
      const parcel: Parcel = (realm) => {
        if (realm === home) return call
        const remote = realm.__remoteFunctionUnpacker(name)
        nativeState.set(remote, parcel)
        return remote
      }
      return pack(parcel)
    },
    /** Detects the kind of the value. */
    LEGACY(value: unknown, source?: object): object {
      if (value === null || (typeof value !== 'object' && typeof value !== 'function')) return asItIs(value)
      if ('__workletHash' in value) return packWorklet(value)
      if (typeof value === 'function') return asItIs(value)
      return Array.isArray(value) ? serializers.Array(value) : serializers.Object(value, false, source)
    },
  }
  return serializers
}

const named = (prefix: string, functions: object) =>
  Object.fromEntries(Object.entries(functions).map(([name, call]) => [prefix + name, call]))

/**
 * The second JavaScript runtime of a phone, for animations and gestures. Worklets are passed as source text and, as on
 * phones, can access nothing that isn't passed with them.
 */
export function startWorklets(app: Realm, { after, now }: Timers) {
  const { realm: ui, run: evaluate } = createRuntime(now)

  const microtasks: Job[] = []
  const runMicrotasks = () => {
    for (let job = microtasks.shift(); job; job = microtasks.shift()) job()
  }
  const finish = (result?: unknown) => {
    runMicrotasks()
    return result
  }
  const runNow = (worklet: object, home: Realm) => open(finish((open(worklet, ui) as Job)()), home)
  const runSoon = (job: Job) => void after(() => finish(job()))

  /** Values that both runtimes can change: primitives, or references to packed values. */
  const cells = new WeakMap<object, { value: unknown }>()
  const write = (ref: object, value: unknown) => void Object.assign(cells.get(ref) ?? {}, { value })

  const createProxy = (home: Realm) => {
    const read = (ref: object) => {
      const value = cells.get(ref)?.value
      return typeof value === 'object' ? open(value, home) : value
    }
    return {
      ...named('createSerializable', createSerializers(home)),
      createCustomSerializable: (data: object, id: number) =>
        refTo(home, (realm) => realm.__customSerializableUnpacker(open(data, realm), id)),
      registerCustomSerializable(determine: object, pack: object, unpack: object, id: number) {
        const [determines, packs, unpacks] = [determine, pack, unpack].map((ref) => open(ref, ui))
        ui.__customSerializationRegistry[id] = { determine: determines, pack: packs, unpack: unpacks }
      },
      createShareable(_host: number, initial: object, _now: boolean, forHost: object, forGuest: object) {
        const hosted = ui.__shareableHostUnpacker(open(initial, ui), open(forHost, ui))
        const parcel: Parcel = (realm) =>
          realm === ui
            ? hosted
            : realm.__shareableGuestUnpacker(UI_RUNTIME, refTo(realm, parcel), open(forGuest, realm))
        return refTo(home, parcel)
      },
      createSynchronizable(value: unknown, isPlain: boolean) {
        const cell = { value }
        const refIn = (realm: Realm) => {
          const ref = refTo(realm, (other) => other.__synchronizableUnpacker(refIn(other), isPlain))
          cells.set(ref, cell)
          return ref
        }
        return refIn(home)
      },
      synchronizableGetDirty: read,
      synchronizableGetBlocking: read,
      synchronizableSetBlocking: write,
      synchronizableSetDirty: write,
      synchronizableLock() {},
      synchronizableUnlock() {},
      /** Each unpacker is passed as code, location and source map. */
      loadUnpackersWithCode(...texts: string[]) {
        for (let at = 0; at < texts.length; at += 3) evaluate(`(${texts[at]}\n)`, texts[at + 1] || undefined)()
      },
      runOnUISync: (worklet: object) => runNow(worklet, home),
      runOnRuntimeSyncWithId: (_id: number, worklet: object) => runNow(worklet, home),
      scheduleOnRuntimeWithId: (_id: number, worklet: object) => runSoon(open(worklet, ui) as Job),
      scheduleOnUI(worklets: object, args: object) {
        const values = open(args, ui) as unknown[][]
        for (const [index, job] of (open(worklets, ui) as ((...args: unknown[]) => unknown)[]).entries())
          runSoon(() => job(...(values[index] ?? [])))
      },
      scheduleOnRN(call: object, args?: object) {
        const [job, values = []] = [open(call, app), open(args, app)] as [(...args: unknown[]) => void, unknown[]?]
        after(() => job(...values))
      },
      handlePromise: (settle: object, value: object) =>
        void after(() => (open(settle, app) as (value: unknown) => void)(open(value, app))),
      reportFatalErrorOnJS(message: string) {
        throw new Error(message)
      },
      getStaticFeatureFlag: () => false,
      setDynamicFeatureFlag() {},
      getUIRuntimeHolder: () => ({}),
      getUISchedulerHolder: () => ({}),
    }
  }

  Object.assign(ui, named('_createSerializable', createSerializers(ui)), {
    global: ui,
    __RUNTIME_KIND: UI_RUNTIME,
    __RUNTIME_NAME: 'UI',
    _WORKLET: true,
    __DEV__: app.__DEV__,
    __workletsModuleProxy: createProxy(ui),
    __nativeRequestAnimationFrame: (frame: (time: number) => void) =>
      void after(() => finish(frame(performance.now())), 16),
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      void after(() => finish(ui.__runTimeoutCallback(id)), delay),
    HermesInternal: { enqueueJob: (job: Job) => void microtasks.push(job) },
    __drainMicrotasks: runMicrotasks,
    _toString: String,
    performance: { now: () => performance.now() },
  })
  Object.assign(app, {
    __RUNTIME_KIND: 1,
    __RUNTIME_NAME: 'RN',
    _WORKLET: false,
    _WORKLETS_VERSION_CPP: app._WORKLETS_VERSION_JS,
    __workletsModuleProxy: createProxy(app),
  })
  return { ui, finish, open: (ref: object) => open(ref, ui) }
}

export type Worklets = ReturnType<typeof startWorklets>

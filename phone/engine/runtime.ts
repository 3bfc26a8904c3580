import vm from 'node:vm'

// biome-ignore lint/suspicious/noExplicitAny: its type depends on the app's code
export type Realm = Record<string, any>

/** Makes native exceptions, which are errors of Node's realm, pass the app's `instanceof Error`. */
const nativeErrors = `Object.defineProperty(Error, Symbol.hasInstance, {
  value(thrown) {
    const isOwn = Function.prototype[Symbol.hasInstance].call(this, thrown)
    return isOwn || (this === Error && Object.prototype.toString.call(thrown) === '[object Error]')
  },
})`

/** What Node has and the phones' engine lacks. */
const more = `
for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics']) delete globalThis[name]
for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'])
  delete Intl[name]
for (const { prototype } of [Array, Object.getPrototypeOf(Int8Array)]) delete prototype.toSorted`

/** Makes `Date` follow the phone's clock, which jumps ahead after a simulated suspension. */
const clock = `now => {
  Date.now = now
  globalThis.Date = new Proxy(Date, {
    construct: (Own, args, target) => Reflect.construct(Own, args.length ? args : [now()], target),
  })
}`

/** A JavaScript realm with only the language: the phone must provide everything else. */
export function createRuntime(now: () => number) {
  const context = vm.createContext()
  const run = (code: string, filename?: string) => vm.runInContext(code, context, { filename })
  run(nativeErrors)
  run(more)
  run(clock)(now)
  const realm: Realm = run('globalThis')

  /** Copies a value into the realm, whose code checks values against its own `Object` and `Array`. */
  const adopt = (value: unknown): unknown => {
    if (typeof value === 'function') return (...args: unknown[]) => adopt(value(...args))
    if (value instanceof Promise) return value.then(adopt)
    if (value instanceof Uint8Array) return realm.Uint8Array.from(value)
    if (Array.isArray(value)) return realm.Array.from(value, adopt)
    if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) return value
    const copy = new realm.Object()
    for (const [key, one] of Object.entries(value)) copy[key] = adopt(one)
    return copy
  }
  return { realm, run, adopt }
}

export type Runtime = ReturnType<typeof createRuntime>

/** Native state of a JavaScript object; copies of the object share it. */
export const nativeState = new WeakMap<object, unknown>()

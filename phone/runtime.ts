import vm from 'node:vm'

// biome-ignore lint/suspicious/noExplicitAny: whatever the app's code makes of it
export type Realm = Record<string, any>

/** What native code throws is an error like any other. */
const nativeErrors = `Object.defineProperty(Error, Symbol.hasInstance, {
  value(thrown) {
    const isOwn = Function.prototype[Symbol.hasInstance].call(this, thrown)
    return isOwn || (this === Error && Object.prototype.toString.call(thrown) === '[object Error]')
  },
})`

/** What Node has and the engine of phones lacks. */
const more = `
for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics']) delete globalThis[name]
for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'])
  delete Intl[name]`

/** A JavaScript runtime with nothing in it but the language: what else a phone's code needs, the phone must give. */
export function createRuntime() {
  const context = vm.createContext()
  const run = (code: string, filename?: string) => vm.runInContext(code, context, { filename })
  run(nativeErrors)
  run(more)
  const realm: Realm = run('globalThis')

  /** The same value as if it had been made there: code compares what it gets with its own `Object` and `Array`. */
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

/** What native code keeps behind an object of JavaScript's; copies of the object share it. */
export const nativeState = new WeakMap<object, unknown>()

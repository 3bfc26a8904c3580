import { existsSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { filesIn, type Platform, packages, readJson } from '../packages'
import type { Realm, Runtime } from './runtime'

interface Functions {
  async: string[]
  sync: string[]
}
interface Module extends Functions {
  classes: Record<string, Functions>
  props: string[]
  events: string[]
}

const names = (source: string, kind: string) =>
  [...source.matchAll(new RegExp(`\\b${kind}(?:<[^(]*>)?\\(\\s*"(\\w+)"`, 'g'))].map(([, name]) => name as string)
const functionsIn = (source: string) => ({ async: names(source, 'AsyncFunction'), sync: names(source, 'Function') })

/** The source from `start` to the matching closing brace. */
const blockAt = (source: string, start: number) => {
  let depth = 0
  for (let at = source.indexOf('{', start); at < source.length; at++) {
    if (source[at] === '{') depth++
    if (source[at] === '}' && --depth === 0) return source.slice(start, at + 1)
  }
  return source.slice(start)
}

function readDefinition(source: string): Module {
  const classes: Module['classes'] = {}
  let rest = source
  for (const { index, 1: name = '' } of source.matchAll(/\bClass\("?(\w+)/g)) {
    const block = blockAt(source, index)
    classes[name] = functionsIn(block)
    rest = rest.replace(block, '')
  }
  return {
    ...functionsIn(rest),
    classes,
    props: [...names(rest, 'Prop'), ...[...rest.matchAll(/"(\w+)" to/g)].map(([, name]) => name as string)],
    events: [...rest.matchAll(/"(on[A-Z]\w*)"/g)].map(([, name]) => name as string),
  }
}

/** The newer form of a definition: a class marked with the module's name, and its functions marked with `@JS`. */
function readMarked(source: string): Module {
  const marked = /@JS\b(?:\(.*?\))?(?:\s+@[\w:]+(?:\(.*?\))?)*\s+((?:suspend )?func? (\w+)[^{=]*)/g
  const functions = [...source.matchAll(marked)].map(([, head = '', name = '']) => ({ head, name }))
  const isAsync = ({ head }: { head: string }) => /^suspend|\) async/.test(head)
  return {
    async: functions.filter(isAsync).map(({ name }) => name),
    sync: functions.filter((one) => !isAsync(one)).map(({ name }) => name),
    classes: {},
    props: [],
    events: [],
  }
}

/** Expo's packages define their modules only in native code: read the method names from its source. */
function readExpoModules(platform: Platform) {
  const modules: Record<string, Module> = {}
  for (const path of packages) {
    const config = readJson(join(path, 'expo-module.config.json'))
    const classes: string[] = (platform === 'ios' ? (config.apple ?? config.ios) : config.android)?.modules ?? []
    for (const name of classes.map((one) => one.split('.').at(-1))) {
      const wanted = `${name}.${platform === 'ios' ? 'swift' : 'kt'}`
      const file = filesIn(join(path, platform)).find((one) => basename(one) === wanted)
      if (!file) throw new Error(`${path} has no ${wanted}`)
      const source = readFileSync(file, 'utf8')
      const called = /(?:\bName\(|(?:moduleName|MODULE_NAME) = )"(\w+)"/.exec(source)?.[1] ?? `${name}`
      modules[called] = readDefinition(source)
    }
    const sources = config.platforms && existsSync(join(path, platform)) ? filesIn(join(path, platform)) : []
    for (const file of sources.filter((one) => /Module\.(swift|kt)$/.test(one))) {
      const source = readFileSync(file, 'utf8')
      const name = /^@ExpoModule\("(\w+)"/m.exec(source)?.[1]
      if (name) modules[name] = readMarked(source)
    }
  }
  return modules
}

/** Runs in the app's own runtime, where classes of its packages inherit from these. */
const classes = `(() => {
  class EventEmitter {
    #listeners = {}
    addListener(event, listener) {
      (this.#listeners[event] ??= new Set()).add(listener)
      return { remove: () => this.removeListener(event, listener) }
    }
    removeListener(event, listener) { this.#listeners[event]?.delete(listener) }
    removeAllListeners(event) { delete this.#listeners[event] }
    emit(event, ...args) { for (const listener of [...(this.#listeners[event] ?? [])]) listener(...args) }
    listenerCount(event) { return this.#listeners[event]?.size ?? 0 }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  return { EventEmitter, NativeModule, SharedObject, SharedRef }
})()`

const fill = (target: Realm, { async, sync }: Functions) => {
  for (const name of async) target[name] = () => Promise.resolve(null)
  for (const name of sync) target[name] = () => null
}

/** Expo's native globals, which exist before the app's code runs. */
export function installExpo({ realm, run, adopt }: Runtime, platform: Platform, answers: Record<string, object>) {
  const kinds = run(classes)
  const specs = readExpoModules(platform)
  const modules: Realm = {}
  for (const [name, spec] of Object.entries(specs)) {
    const module = new kinds.NativeModule()
    fill(module, spec)
    for (const [kind, functions] of Object.entries(spec.classes)) {
      module[kind] = run('Base => class extends Base {}')(kinds.SharedRef)
      fill(module[kind].prototype, functions)
      Object.assign(module[kind], adopt(answers[`${name}.${kind}`]))
    }
    modules[name] = Object.assign(module, adopt(answers[name]))
  }

  realm.expo = {
    ...kinds,
    modules,
    getViewConfig: adopt((name: string) => {
      const { props = [], events = [] } = specs[name] ?? {}
      return {
        validAttributes: Object.fromEntries([...props, ...events].map((prop) => [prop, true])),
        directEventTypes: Object.fromEntries(
          events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
        ),
      }
    }),
    uuidv4: () => crypto.randomUUID(),
  }
  return modules
}

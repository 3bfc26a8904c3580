import { existsSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser'
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser'
import { filesIn, type Platform, packages, readJson } from '../packages'

interface Returned {
  type: string
  typeAnnotation?: Returned
  elementType?: Returned
}

const parsers = { js: new FlowParser(), ts: new TypeScriptParser() }
const FOLDERS = { ios: ['ios', 'apple'], android: ['android'] }

/** The minimal return value for a type. */
const emptyOf = ({ type, typeAnnotation, elementType }: Returned): unknown => {
  if (type === 'PromiseTypeAnnotation') return Promise.resolve(elementType && emptyOf(elementType))
  if (type === 'NullableTypeAnnotation') return null
  if (type === 'BooleanTypeAnnotation') return true
  if (type === 'StringTypeAnnotation') return ''
  if (/Number|Double|Float|Int32/.test(type)) return 0
  if (type === 'ArrayTypeAnnotation') return []
  if (/Object|Alias|Generic/.test(type)) return {}
  return typeAnnotation && emptyOf(typeAnnotation)
}

/** The packages' type specifications of their native modules, for this platform. */
const specs = (platform: Platform) => {
  const folders = packages.flatMap((path) => {
    const folder = readJson(join(path, 'package.json')).codegenConfig?.jsSrcsDir
    return folder && FOLDERS[platform].some((half) => existsSync(join(path, half))) ? [join(path, folder)] : []
  })
  return ['node_modules/react-native/src/private', ...folders]
    .flatMap(filesIn)
    .filter((file) => /^Native\w+\.(js|ts)$/.test(basename(file)))
    .filter((file) => readFileSync(file, 'utf8').includes('TurboModuleRegistry'))
}

const kinds: [annotation: RegExp, kind: string][] = [
  [/String/, 'string'],
  [/Boolean/, 'boolean'],
  [/Number|Double|Float|Int32/, 'number'],
  [/^Function/, 'function'],
  [/Object|Alias|Array/, 'object'],
]

interface Parameter {
  name: string
  optional: boolean
  typeAnnotation: { type: string }
}

/** As strict as native code, which crashes the app on a wrong type. */
const check = (method: string, params: readonly Parameter[], args: unknown[]) => {
  if (args.length !== params.length)
    throw new TypeError(`${method} takes ${params.length} arguments and was given ${args.length}`)
  params.forEach(({ name, optional, typeAnnotation: { type } }, index) => {
    const given = args[index]
    const kind = kinds.find(([annotation]) => annotation.test(type))?.[1] // nullable types match none
    if (kind && !(optional && given === undefined) && (given === null || typeof given !== kind))
      throw new TypeError(`${method} takes a ${kind} as "${name}" and was given ${given}`)
  })
}

interface Method {
  check(args: unknown[]): void
  /** The minimal return value. */
  call(): unknown
}

/** The native modules of all installed packages, with exactly the methods that they have on a phone. */
export function readTurboModules(platform: Platform) {
  const modules: Record<string, Record<string, Method>> = {}
  for (const file of specs(platform)) {
    const parser = parsers[file.slice(-2) as keyof typeof parsers]
    for (const found of Object.values(parser.parseFile(file).modules)) {
      if (found.type !== 'NativeModule') continue
      if (found.excludedPlatforms?.some((one) => one.toLowerCase() === platform)) continue
      const methods = found.spec.methods.map(({ name, typeAnnotation }) => {
        const signature =
          typeAnnotation.type === 'NullableTypeAnnotation' ? typeAnnotation.typeAnnotation : typeAnnotation
        const method: Method = {
          check: (args) => check(`${found.moduleName}.${name}`, signature.params, args),
          call: () => emptyOf(signature.returnTypeAnnotation),
        }
        return [name, method]
      })
      modules[found.moduleName] = Object.fromEntries(methods)
    }
  }
  return modules
}

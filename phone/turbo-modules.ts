import { existsSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser'
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser'
import { filesIn, type Platform, packages, readJson } from './packages'

interface Returned {
  type: string
  typeAnnotation?: Returned
  elementType?: Returned
}

const parsers = { js: new FlowParser(), ts: new TypeScriptParser() }
const FOLDERS = { ios: ['ios', 'apple'], android: ['android'] }

/** The least that a method of this type may return. */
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

/** Where the packages say what they expect of their native halves, as far as they have one for this phone. */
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

type Method = (...args: never[]) => unknown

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
        return [name, () => emptyOf(signature.returnTypeAnnotation)]
      })
      modules[found.moduleName] = Object.fromEntries(methods)
    }
  }
  return modules
}

import { existsSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { filesIn, packages } from '../phone/packages'

/**
 * Checks, e.g. after an upgrade, that React Native still has everything that the native code of packages imports from
 * it. Otherwise the native build would fail, after minutes and on another machine.
 */
const REACT_NATIVE = 'node_modules/react-native'
/** Written by the build itself. */
const GENERATED = /^com\.facebook\.react\.(viewmanagers\.|BuildConfig|R\b|PackageList|ReactNativeApplicationEntryPoint)/
/** Imported only for Macs, or only where they exist. */
const OPTIONAL =
  /^(RCTUIKit|RCTPlatformDisplayLink|RCTBundleConsumer|NSBigStringBuffer|RCTTextView|RCTImageView|RCTImageShadowView)\.h$/

const find = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found = '']) => found)

const own = filesIn(REACT_NATIVE)
const others = packages
  .filter((path) => path !== REACT_NATIVE)
  .flatMap((path) => ['android/src/main', 'ios', 'apple', 'cpp', 'common'].map((half) => join(path, half)))
  .filter(existsSync)
  .flatMap(filesIn)

const headersOf = (files: string[]) =>
  new Set(files.filter((file) => file.endsWith('.h')).map((file) => basename(file)))
const headers = headersOf(own)
const othersHeaders = headersOf(others)
/** Prebuilt React Native has these only as `<React/…>`, except for the one that most packages import in quotes. */
const frameworkHeaders = headersOf(own.filter((file) => file.startsWith(`${REACT_NATIVE}/React/`)))
frameworkHeaders.delete('RCTFabricComponentsPlugins.h')
/** Imports that use quotes only if `<React/…>` is missing. */
const EITHER = /#if __has_include\(<React\/.*?#endif/gs

const DECLARED =
  /\b(?:class|interface|object|enum|typealias|fun|va[lr])\s+(?!class|interface)(?:<[^>]+>\s*)?(?:\w+\.)?(\w+)/g
const declared = new Set(
  [...own, ...others]
    .filter((file) => /com\/facebook\/react\/.*\.(java|kt)$/.test(file))
    .flatMap((file) => {
      const text = readFileSync(file, 'utf8')
      const [home] = find(text, /^package ([\w.]+)/gm)
      return find(text, DECLARED).map((name) => `${home}.${name}`)
    }),
)
/** Also members and inner classes of what is declared. */
const isDeclared = (name: string) => {
  const steps = name.split('.')
  return steps.some((_, index) => declared.has(steps.slice(0, index + 1).join('.')))
}

const missingIn = (file: string) => {
  if (/\.(java|kt)$/.test(file))
    return find(readFileSync(file, 'utf8'), /^import (?:static )?(com\.facebook\.react\.[\w.]+\w)(?!\.\*|\w)/gm).filter(
      (name) => !GENERATED.test(name) && !isDeclared(name),
    )
  if (/\.(h|mm?)$/.test(file)) {
    const text = readFileSync(file, 'utf8')
    return [
      ...find(text, /^#(?:import|include) <React\/(?:[^>]*\/)?([^>/]+)>/gm).filter(
        (name) => !OPTIONAL.test(name) && !headers.has(name),
      ),
      ...find(text.replace(EITHER, ''), /^#(?:import|include) "([^"/]+)"/gm)
        .filter((name) => frameworkHeaders.has(name) && !othersHeaders.has(name))
        .map((name) => `"${name}" instead of <React/${name}>`),
    ]
  }
  return []
}

const missing = others.flatMap((file) => missingIn(file).map((name) => `${file} imports ${name}`))
console.log(missing.join('\n') || 'React Native has all that the packages import.')
if (missing.length) process.exitCode = 1

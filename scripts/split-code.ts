import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { idsIn, nameImports, WebModules } from './web-modules'

const ADDRESS = '/_expo/static/js/web/'
/** Bytes. Smaller shared code is duplicated in each file that needs it; the module loader skips known modules. */
const WORTH_A_FILE = 20_000

/**
 * Code splitting. The bundler emits a file for each import(), but moves all shared code into the first bundle, and
 * takes whole barrels for the sake of one component. This gives each import() only what it uses, with larger shared
 * code in files of its own, and lists them in the page for `app/platform/updates/code-files.web.ts`.
 */
export function splitCode(build: string, page: string) {
  const folder = build + ADDRESS
  const code = new WebModules()
  const bundles = readdirSync(folder).map((name) => ({
    name,
    isFirst: page.includes(name) && !name.startsWith('__common'),
    content: readFileSync(folder + name, 'utf8'),
  }))
  const first = new Set(bundles.flatMap(({ isFirst, content }) => (isFirst ? idsIn(content) : [])))
  for (const { name, isFirst, content } of bundles) {
    const named = nameImports(content, isFirst, first, ADDRESS)
    code.add(named, isFirst)
    if (isFirst) writeFileSync(folder + name, named)
    else rmSync(folder + name)
  }

  // An import() runs its module as soon as that is loaded. Entry modules therefore belong in the last file, even if
  // other parts import them directly: run before its own imports are loaded, a module would fail for good.
  const entries = new Set([...code.imports.values()].map((id) => code.modules.get(id)))
  const groups = new Map<string, { code: string; users: string[]; isLast: boolean }>()
  for (const [module, users] of code.findUsers()) {
    const isLast = entries.has(module)
    const key = `${isLast} ${users}`
    groups.set(key, { code: `${groups.get(key)?.code ?? ''}${module.code}\n`, users, isLast })
  }

  const write = (content: string) => {
    const name = `${createHash('sha256').update(content).digest('hex').slice(0, 16)}.js`
    writeFileSync(folder + name, content)
    return ADDRESS + name
  }
  const files = new Map([...code.imports.keys()].map((address): [string, string[]] => [address, []]))
  const own = new Map<string, string>()
  for (const { code: content, users, isLast } of groups.values()) {
    const shared = !isLast && users.length > 1 && content.length >= WORTH_A_FILE && write(content)
    for (const address of users) {
      if (shared) files.get(address)?.push(shared)
      else own.set(address, (own.get(address) ?? '') + content)
    }
  }
  for (const [address, content] of own) files.get(address)?.push(write(content))

  if (!page.includes('<script src')) throw new Error('The page loads no scripts, so there is nowhere to list the files')
  return page
    .replace(/<script src="[^"]*__common[^>]*><\/script>/, '')
    .replace('<script src', `<script>codeFiles = ${JSON.stringify(Object.fromEntries(files))}</script><script src`)
}

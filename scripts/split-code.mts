import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'

/*
 * The bundler gives each import() a file, but puts all that two of them share before the first page. Here the shared
 * code moves into files that come with those imports; the page lists them for `app/platform/code-files.web.ts`.
 */

const PAGE = 'dist-web/index.html'
const ADDRESS = '/_expo/static/js/web/'
const FOLDER = `dist-web${ADDRESS}`
/** Bytes. Less is copied into every file that needs it: the browser's loader ignores what it knows already. */
const WORTH_A_FILE = 20_000

interface Module {
  code: string
  needs: string[]
}

const page = readFileSync(PAGE, 'utf8')
const late = new Map<string, Module>()
/** The module behind each import(), by the address that the bundler gave it. */
const imports = new Map<string, string>()

for (const name of readdirSync(FOLDER)) {
  const isLate = !page.includes(name) || name.startsWith('__common')
  for (const text of readFileSync(FOLDER + name, 'utf8').split(/^(?=__d\()/m)) {
    const [, code, id, list] = /^(.*\},(\d+),([[{].*?[\]}])\);)$/ms.exec(text) ?? []
    if (!code || !id || !list) continue
    const { paths = {}, ...ids }: { paths?: Record<string, string> } & Record<string, unknown> = JSON.parse(list)
    for (const [imported, address] of Object.entries(paths)) imports.set(address, imported)
    const needs = Object.values(ids).map(String)
    if (isLate) late.set(id, { code, needs: needs.filter((need) => !(need in paths)) })
  }
  if (isLate) rmSync(FOLDER + name)
}

function collect(id: string, found = new Set<Module>()) {
  const module = late.get(id)
  if (module && !found.has(module)) {
    found.add(module)
    for (const need of module.needs) collect(need, found)
  }
  return found
}

const users = new Map<Module, string[]>()
for (const [address, id] of imports) {
  for (const module of collect(id)) users.set(module, [...(users.get(module) ?? []), address])
}
/** All code that the same imports need. */
const groups = new Map<string, { code: string; users: string[] }>()
for (const [{ code }, by] of users) {
  const group = groups.get(by.join())
  groups.set(by.join(), { code: `${group?.code ?? ''}${code}\n`, users: by })
}

const write = (code: string) => {
  const name = `${createHash('sha256').update(code).digest('hex').slice(0, 16)}.js`
  writeFileSync(FOLDER + name, code)
  return ADDRESS + name
}
const own = new Map<string, string>()
const files: Record<string, string[]> = {}
for (const { code, users } of groups.values()) {
  const isShared = users.length > 1 && code.length >= WORTH_A_FILE
  const file = isShared ? write(code) : undefined
  for (const address of users) {
    if (file) files[address] = [...(files[address] ?? []), file]
    else own.set(address, (own.get(address) ?? '') + code)
  }
}
for (const [address, code] of own) files[address] = [...(files[address] ?? []), write(code)]

const withoutShared = page.replace(/<script src="[^"]*__common[^>]*><\/script>/, '')
writeFileSync(
  PAGE,
  withoutShared.replace('<script src', `<script>codeFiles = ${JSON.stringify(files)}</script><script src`),
)

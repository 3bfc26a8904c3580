import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'

const ADDRESS = '/_expo/static/js/web/'
/** Bytes. Less is copied into every file that needs it: the browser's loader ignores what it knows already. */
const WORTH_A_FILE = 20_000

interface Module {
  code: string
  needs: string[]
}

/**
 * The bundler gives each import() a file, but puts all that two of them share before the first page. This moves the
 * shared code into files that come with those imports, and lists them in the page for `app/platform/code-files.web.ts`.
 */
export function splitCode(build: string, page: string) {
  const folder = build + ADDRESS
  const late = new Map<string, Module>()
  /** The module behind each import(), by the address that the bundler gave it. */
  const imports = new Map<string, string>()

  for (const name of readdirSync(folder)) {
    const isLate = !page.includes(name) || name.startsWith('__common')
    for (const text of readFileSync(folder + name, 'utf8').split(/^(?=__d\()/m)) {
      const [, code, id, list] = /^(.*\},(\d+),([[{].*?[\]}])\);)$/ms.exec(text) ?? []
      if (!code || !id || !list) continue
      const { paths = {}, ...ids }: { paths?: Record<string, string> } & Record<string, unknown> = JSON.parse(list)
      for (const [imported, address] of Object.entries(paths)) imports.set(address, imported)
      const needs = Object.values(ids).map(String)
      if (isLate) late.set(id, { code, needs: needs.filter((need) => !(need in paths)) })
    }
    if (isLate) rmSync(folder + name)
  }

  const groups = new Map<string, { code: string; users: string[] }>()
  for (const [{ code }, users] of findUsers(imports, late)) {
    const group = groups.get(users.join())
    groups.set(users.join(), { code: `${group?.code ?? ''}${code}\n`, users })
  }

  const write = (code: string) => {
    const name = `${createHash('sha256').update(code).digest('hex').slice(0, 16)}.js`
    writeFileSync(folder + name, code)
    return ADDRESS + name
  }
  const files = new Map([...imports.keys()].map((address): [string, string[]] => [address, []]))
  const own = new Map<string, string>()
  for (const { code, users } of groups.values()) {
    const shared = users.length > 1 && code.length >= WORTH_A_FILE && write(code)
    for (const address of users) {
      if (shared) files.get(address)?.push(shared)
      else own.set(address, (own.get(address) ?? '') + code)
    }
  }
  for (const [address, code] of own) files.get(address)?.push(write(code))

  return page
    .replace(/<script src="[^"]*__common[^>]*><\/script>/, '')
    .replace('<script src', `<script>codeFiles = ${JSON.stringify(Object.fromEntries(files))}</script><script src`)
}

/** Each module with the imports that can't do without it. */
function findUsers(imports: Map<string, string>, modules: Map<string, Module>) {
  const users = new Map<Module, string[]>()
  const visit = (id: string, address: string) => {
    const module = modules.get(id)
    const known = module && users.get(module)
    if (!module || known?.at(-1) === address) return
    users.set(module, [...(known ?? []), address])
    for (const need of module.needs) visit(need, address)
  }
  for (const [address, id] of imports) visit(id, address)
  return users
}

type Part = [id: string, name: string]
const EVERYTHING = '*'

/** A module in the bundler's output. */
export interface Module {
  code: string
  /** Its imports. */
  takes: Part[]
  /** Re-exports by name: importers of one don't need the others. */
  handsOn: Map<string, Part>
  /** Modules re-exported as a whole (`export *`). */
  handsOnAll: string[]
}

interface Definition {
  code: string
  parameters: string
  id: string
  /** The last argument: ids by index, and the addresses of what import() loads. */
  list: string
}

/** Parses a bundle. Only the first page's has code outside of modules: the loader. */
function* definitionsIn(file: string, isFirst: boolean): Generator<Definition> {
  for (const text of file.split(/^(?=__d\()/m)) {
    const [, code, parameters, id, list] = /^(__d\(function\((.*?)\).*\},(\d+),([[{].*?[\]}])\);)$/ms.exec(text) ?? []
    if (code && parameters && id && list) yield { code, parameters, id, list }
    else if (!isFirst || text.startsWith('__d('))
      throw new Error(`The bundler writes modules in a new way, which can't be split: ${text.slice(0, 200)}`)
  }
}

export const idsIn = (file: string) => [...definitionsIn(file, true)].map(({ id }) => id)

/**
 * Adds file names for each import() of a module that another page imports directly. The bundler omits them, since it
 * expects such modules in the shared bundle, which gets removed. `first` has the ids of the first page's modules.
 */
export function nameImports(file: string, isFirst: boolean, first: Set<string>, folder: string) {
  let named = file
  for (const { code, parameters, list } of definitionsIn(file, isFirst)) {
    const { require, list: ids } = namesOf(parameters)
    const known = JSON.parse(list)
    const paths = { ...known.paths }
    for (const [, index = ''] of code.matchAll(
      new RegExp(`${require}\\(${ids}\\[\\d+\\]\\)\\(${ids}\\[(\\d+)\\],${ids}\\.paths\\)`, 'g'),
    ))
      if (!first.has(String(known[index]))) paths[known[index]] ??= `${folder}${known[index]}.js`
    if (Object.keys(paths).length === Object.keys(known.paths ?? {}).length) continue
    const complete = JSON.stringify({ ...known, paths })
    named = named.replace(code, () => `${code.slice(0, code.lastIndexOf(list))}${complete});`)
  }
  return named
}

export class WebModules {
  readonly modules = new Map<string, Module>()
  /** Ids of the modules that come with the first page. */
  private readonly first = new Set<string>()
  /** Entry modules of each import(), by the bundler's URL. */
  readonly imports = new Map<string, string>()

  /** Of the first page's bundle, only the ids and the import() calls matter. */
  add(file: string, isFirst: boolean) {
    for (const { code, parameters, id, list } of definitionsIn(file, isFirst)) {
      const { paths = {}, ...ids }: { paths?: Record<string, string> } & Record<string, unknown> = JSON.parse(list)
      for (const [imported, address] of Object.entries(paths)) this.imports.set(address, imported)
      if (isFirst) {
        this.first.add(id)
        continue
      }
      const module = readModule(code, parameters, (index) => String(ids[index]))
      this.modules.set(id, { ...module, takes: module.takes.filter(([taken]) => !(taken in paths)) })
    }
  }

  /** Maps each module to the import() calls that need it. */
  findUsers() {
    const users = new Map<Module, string[]>()
    for (const [address, root] of this.imports) {
      const taken = new Set<string>()
      const run = (id: string) => {
        const module = this.modules.get(id)
        if (!module) {
          if (this.first.has(id)) return
          throw new Error(`The bundler left out module ${id}, which ${address} needs`)
        }
        const known = users.get(module)
        if (known?.at(-1) === address) return
        users.set(module, [...(known ?? []), address])
        for (const part of module.takes) take(part)
        for (const other of module.handsOnAll) run(other)
      }
      const take = ([id, name]: Part) => {
        const module = this.modules.get(id)
        if (!module || taken.has(`${id} ${name}`)) return
        taken.add(`${id} ${name}`)
        run(id)
        for (const [own, part] of module.handsOn) if (name === own || name === EVERYTHING) take(part)
        for (const other of module.handsOnAll) take([other, name])
      }
      take([root, EVERYTHING])
    }
    return users
  }
}

/** A module's parameter names, escaped for regular expressions. */
function namesOf(parameters: string) {
  const [, require, , , , , list] = parameters.split(',').map((name) => name.replaceAll('$', '\\$'))
  return { require, list }
}

/** `idOf` resolves an index of the dependency array at the end of each module. */
function readModule(code: string, parameters: string, idOf: (index: string) => string): Module {
  const { require, list } = namesOf(parameters)
  const other = `${require}\\(${list}\\[(\\d+)\\]\\)`
  const handsOn: Module['handsOn'] = new Map()
  const handsOnAll: string[] = []
  const rest = code
    .replace(
      new RegExp(`"([\\w$]+)",\\{enumerable:!0,get:function\\(\\)\\{return ${other}\\.([\\w$]+)\\}`, 'g'),
      (_, own, index, name) => {
        handsOn.set(own, [idOf(index), name])
        return ''
      },
    )
    .replace(
      new RegExp(`Object\\.keys\\(${other}\\)\\.forEach\\(function\\(\\w+\\)\\{'default'===.*?\\}\\}\\)\\}\\)`, 'g'),
      (_, index) => {
        handsOnAll.push(idOf(index))
        return ''
      },
    )
  const uses = rest.matchAll(new RegExp(`(?<![\\w$])(?:${other}\\.([\\w$]+)|${list}\\[(\\d+)\\])`, 'g'))
  const takes = [...uses].map(
    ([, index, name, place]): Part => (index && name ? [idOf(index), name] : [idOf(place ?? ''), EVERYTHING]),
  )
  return { code, takes, handsOn, handsOnAll }
}

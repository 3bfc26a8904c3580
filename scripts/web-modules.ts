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

export class WebModules {
  readonly modules = new Map<string, Module>()
  /** Ids of the modules that come with the first page. */
  private readonly first = new Set<string>()
  /** Entry modules of each import(), by the bundler's URL. */
  readonly imports = new Map<string, string>()

  /** Parses a bundle. Of the first page's only the imports matter. */
  add(file: string, isFirst: boolean) {
    for (const text of file.split(/^(?=__d\()/m)) {
      const [, code, parameters, id, list] = /^(__d\(function\((.*?)\).*\},(\d+),([[{].*?[\]}])\);)$/ms.exec(text) ?? []
      if (!code || !parameters || !id || !list) {
        if (isFirst && !text.startsWith('__d(')) continue // the loader
        throw new Error(`The bundler writes modules in a new way, which can't be split: ${text.slice(0, 200)}`)
      }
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

/** `idOf` resolves an index of the dependency array at the end of each module. */
function readModule(code: string, parameters: string, idOf: (index: string) => string): Module {
  const [, require, , , , , list] = parameters.split(',').map((name) => name.replaceAll('$', '\\$'))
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

type Part = [id: string, name: string]
const EVERYTHING = '*'

/** A module as the bundler writes it for browsers. */
export interface Module {
  code: string
  /** What it takes from other modules. */
  takes: Part[]
  /** What it only hands on, by its own names: whoever takes one of them can do without the others. */
  handsOn: Map<string, Part>
  /** Modules of which it hands on whatever they have. */
  handsOnAll: string[]
}

export class WebModules {
  readonly modules = new Map<string, Module>()
  /** The module behind each import(), by the address that the bundler gave it. */
  readonly imports = new Map<string, string>()

  /** Reads a file of the bundler. What comes with the first page only tells of its imports. */
  add(file: string, isFirst: boolean) {
    for (const text of file.split(/^(?=__d\()/m)) {
      const [, code, parameters, id, list] = /^(__d\(function\((.*?)\).*\},(\d+),([[{].*?[\]}])\);)$/ms.exec(text) ?? []
      if (!code || !parameters || !id || !list) continue
      const { paths = {}, ...ids }: { paths?: Record<string, string> } & Record<string, unknown> = JSON.parse(list)
      for (const [imported, address] of Object.entries(paths)) this.imports.set(address, imported)
      if (isFirst) continue
      const module = readModule(code, parameters, (index) => String(ids[index]))
      this.modules.set(id, { ...module, takes: module.takes.filter(([taken]) => !(taken in paths)) })
    }
  }

  /** Each module with the imports that can't do without it. */
  findUsers() {
    const users = new Map<Module, string[]>()
    for (const [address, root] of this.imports) {
      const taken = new Set<string>()
      const run = (id: string) => {
        const module = this.modules.get(id)
        const known = module && users.get(module)
        if (!module || known?.at(-1) === address) return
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

/** `idOf` tells the module behind a place in the list that ends each module. */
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

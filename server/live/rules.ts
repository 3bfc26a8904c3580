import messages from '../../live/messages.rules.json'
import status from '../../live/status.rules.json'
import { isBranch, keysOf, read, type Tree } from './tree'

/** The rules as deployed to the real service, by database name. */
const rulesOf: Record<string, { rules: Tree } | undefined> = { messages, status }

/** A value as rules see it. Has only the methods that our rules use. */
class Snapshot {
  constructor(private readonly tree: Tree) {}
  val = () => this.tree
  exists = () => this.tree !== null
  isNumber = () => typeof this.tree === 'number'
  child = (path: string) => new Snapshot(read(this.tree, keysOf(path)))
  hasChild = (path: string) => this.child(path).exists()
}

interface Facts {
  auth: { uid: string } | null
  data: Snapshot
  newData: Snapshot
}

/** Rules are written in a subset of JavaScript. Variables such as `$user` stand for keys in the path. */
function isTrue(rule: string, facts: Facts, keys: Record<string, string>) {
  const known = { ...facts, ...keys }
  return new Function(...Object.keys(known), `return ${rule}`)(...Object.values(known)) === true
}

interface Access {
  /** The database's name. */
  name: string
  person: string | null
  path: string
  tree: Tree
  /** The tree as it would be after the write. */
  after?: Tree
}

/** Whether any rule along the path grants access. Without one, access is denied. */
function isAllowed(kind: '.read' | '.write', { name, person, path, tree, after = null }: Access) {
  const auth = person === null ? null : { uid: person }
  const names: Record<string, string> = {}
  const way = keysOf(path)
  let rules = rulesOf[name]?.rules ?? null
  for (let depth = 0; isBranch(rules); depth++) {
    const here = way.slice(0, depth)
    const [data, newData] = [new Snapshot(read(tree, here)), new Snapshot(read(after, here))]
    const rule = rules[kind]
    if (typeof rule === 'string' && isTrue(rule, { auth, data, newData }, names)) return true
    const key = way[depth]
    if (key === undefined) return false
    const variable = Object.keys(rules).find((one) => one.startsWith('$'))
    if (variable && !Object.hasOwn(rules, key)) names[variable] = key
    rules = read(rules, [Object.hasOwn(rules, key) ? key : (variable ?? '')])
  }
  return false
}

export const mayRead = (access: Access) => isAllowed('.read', access)
export const mayWrite = (access: Access & { after: Tree }) => isAllowed('.write', access)

import messages from '../../live/messages.rules.json'
import status from '../../live/status.rules.json'
import { isBranch, keysOf, read, type Tree } from './tree'

/** The rules that the real service is given, by the database's name. */
const rulesOf: Record<string, { rules: Tree } | undefined> = { messages, status }

/** What rules know of a value. */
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

/** They are written in a part of JavaScript. Names with a dollar are those of keys in the path. */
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
  /** With what is to be written. */
  after?: Tree
}

/** Whether a rule on the way to a place allows it. Without one, nobody may do anything. */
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

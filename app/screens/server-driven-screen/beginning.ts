import type { TolvaNode, ViewNode } from 'app/api/records/server-driven-ui'
import { isRecord } from 'app/utils/is-record'

/** More nodes than a screen shows at once. */
const SCREENFUL = 120

/**
 * Returns the beginning of a long document, to render at once; the rest follows while the page is already usable.
 * Complete nodes stay the same objects, so they aren't re-rendered.
 */
export function beginningOf(document: TolvaNode, limit = SCREENFUL): TolvaNode {
  let left = limit
  const cut = <Item>(items: Item[], shorten: (item: Item) => Item) => {
    const begun: Item[] = []
    for (const item of items) {
      if (left <= 0) break
      begun.push(shorten(item))
    }
    const isWhole = begun.length === items.length && begun.every((item, at) => item === items[at])
    return isWhole ? items : begun
  }
  const shortenNode = (node: TolvaNode): TolvaNode => {
    left--
    if (!isRecord(node)) return node
    const known = node as Exclude<TolvaNode, null | undefined>
    if (known.type === 'tolva-view')
      return replace<ViewNode, 'children'>(known, 'children', cut(known.children ?? [], shortenNode))
    if (known.type === 'tolva-table')
      return replace(
        known,
        'rows',
        cut(known.rows ?? [], (row) => replace(row, 'cells', cut(row.cells ?? [], shortenNode))),
      )
    if (known.type === 'tolva-stationary-tab-view') {
      const [first, ...others] = known.tabs ?? []
      if (!first) return known
      const begun = replace(
        replace(first, 'topContent', shortenNode(first.topContent)),
        'bottomContent',
        shortenNode(first.bottomContent),
      )
      return begun === first ? known : { ...known, tabs: [begun, ...others] }
    }
    return known
  }
  return shortenNode(document)
}

const replace = <Owner extends object, Name extends keyof Owner>(
  owner: Owner,
  name: Name,
  value: Owner[Name],
): Owner => (value === owner[name] ? owner : { ...owner, [name]: value })

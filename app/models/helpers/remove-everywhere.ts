import { getParent, hasParent, type IAnyModelType, type IStateTreeNode } from 'mobx-state-tree'
import { resolveIdentifiers } from './resolve-identifiers'

interface Holder {
  removeChild?(child: IStateTreeNode): void
}

/** Takes a record out of the list or map that holds it, where the list's owner lets go of single records. */
export const removeFromHolder = (record: IStateTreeNode) => {
  if (hasParent(record, 2)) getParent<Holder>(record, 2).removeChild?.(record)
}

/** The same for every copy: a deleted post must not stay in another list. */
export const removeEverywhere = (rootStore: IStateTreeNode, type: IAnyModelType, id: string) => {
  for (const copy of resolveIdentifiers(type, rootStore, id)) removeFromHolder(copy)
}

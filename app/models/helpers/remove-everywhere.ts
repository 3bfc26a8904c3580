import { getParent, hasParent, type IAnyModelType, type IStateTreeNode } from 'mobx-state-tree'
import { resolveIdentifiers } from './resolve-identifiers'

interface Holder {
  removeChild?(child: IStateTreeNode): void
}

/** Removes a record from the list or map that holds it, if the owner has a `removeChild`. */
export const removeFromHolder = (record: IStateTreeNode) => {
  if (hasParent(record, 2)) getParent<Holder>(record, 2).removeChild?.(record)
}

/** The same for every copy: a deleted post must not stay in another list. */
export const removeEverywhere = (rootStore: IStateTreeNode, type: IAnyModelType, id: string) => {
  for (const copy of resolveIdentifiers(type, rootStore, id)) removeFromHolder(copy)
}

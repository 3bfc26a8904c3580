import type { IAnyModelType, Instance, IStateTreeNode } from 'mobx-state-tree'

interface TreeNode {
  type: IAnyModelType
  value: unknown
}

/**
 * Every copy of one object in the whole tree: the same post may stand in several lists. `resolveIdentifier` of the
 * library knows only unique objects, and walking the tree would wake up all that nobody has looked at yet.
 */
export function resolveIdentifiers<Type extends IAnyModelType>(
  type: Type,
  rootStore: IStateTreeNode,
  id: string | number,
): Instance<Type>[] {
  const { $treenode } = rootStore as unknown as {
    $treenode: { root: { identifierCache: { cache: Map<string, TreeNode[]> } } }
  }
  const nodes = $treenode.root.identifierCache.cache.get(String(id)) ?? []
  return nodes.filter((node) => node.type === type).map((node) => node.value as Instance<Type>)
}

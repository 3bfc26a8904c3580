import type { IAnyModelType, Instance, IStateTreeNode } from 'mobx-state-tree'

interface TreeNode {
  type: IAnyModelType
  value: unknown
}

/**
 * All copies of an object in the tree: the same post may be in several lists. The library's `resolveIdentifier` requires
 * unique objects, and walking the tree would instantiate its lazy nodes.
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

import type { IAnyModelType, Instance, IStateTreeNode } from 'mobx-state-tree'

interface ModelType {
  properties: object
  initializers: unknown[]
}

interface TreeNode {
  type: ModelType
  value: unknown
}

/** The library doesn't record which type extends which, but an extended type starts with its base's initialisers. */
const isBuiltOn = (type: ModelType, base: ModelType) =>
  base.initializers.every((one, place) => type.initializers[place] === one) &&
  Object.keys(base.properties).every((name) => name in type.properties)

/**
 * All copies of an object in the tree: the same post may be in several lists, some of which use a type that extends the
 * post's. The library's `resolveIdentifier` requires unique objects, and walking the tree would instantiate its lazy
 * nodes.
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
  const base = type as unknown as ModelType
  return nodes.filter((node) => isBuiltOn(node.type, base)).map((node) => node.value as Instance<Type>)
}

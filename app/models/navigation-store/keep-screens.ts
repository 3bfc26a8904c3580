import { untracked } from 'mobx'
import type { IAnyModelType, IMSTMap, Instance, SnapshotIn } from 'mobx-state-tree'

/**
 * Screen models of one kind by route key; each lives as long as its screen.
 * Not observable: a screen creates its model while rendering, which must not re-render others.
 */
export const keepScreens = <Model extends IAnyModelType, Given extends unknown[]>(
  getMap: () => IMSTMap<Model>,
  describe: (key: string, ...given: Given) => SnapshotIn<Model>,
) => {
  const get = (key: string): Instance<Model> | undefined => untracked(() => getMap().get(key))
  const add = (key: string, ...given: Given): Instance<Model> => {
    getMap().set(key, describe(key, ...given))
    return getMap().get(key) as Instance<Model>
  }
  return {
    get,
    getOrCreate: (key: string, ...given: Given) => get(key) ?? add(key, ...given),
    remove: (key: string) => {
      getMap().delete(key)
    },
  }
}

import { untracked } from 'mobx'
import type { IAnyModelType, IMSTMap, Instance, SnapshotIn } from 'mobx-state-tree'

/**
 * The models of one kind of screen by route key, each living as long as its screen.
 * A screen makes its model while it is drawn. That must not redraw anybody, so nobody observes which models there are.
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

import type { RootStore } from './root-store'

/** The root store for code outside the component tree. */
export const RootStoreSingleton = {
  rootStore: undefined as RootStore | undefined,
  setRootStore(rootStore: RootStore) {
    this.rootStore = rootStore
  },
}

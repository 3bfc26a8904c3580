import { recordError } from 'app/platform/crash-reports'
import { getMembers, type IStateTreeNode } from 'mobx-state-tree'

/** What any store may define to take part in the app's life. */
export interface Lifecycle {
  /** Once, when the app has started, signed in or not. */
  afterSetup?(): Promise<void> | void
  /** Each time the signed-in user is set: a sign-in, but also an edit of the profile. */
  afterUserSet?(): Promise<void> | void
  /**
   * The app, the network or a line to the server came back, and somebody is signed in: load anew what other people and
   * other devices may have changed meanwhile.
   */
  afterReturn?(): Promise<void> | void
  /** At a sign-out: nothing of the user may be left. */
  clearUserData?(): void
  /** What a restart brings back. */
  readonly snapshotForStorage?: Record<string, unknown>
}

/** The stores by their keys, in the root store's order. */
export const getStores = (rootStore: IStateTreeNode): [key: string, store: Lifecycle][] =>
  Object.keys(getMembers(rootStore).properties).map((key) => [
    key,
    (rootStore as Record<string, unknown>)[key] as Lifecycle,
  ])

/** Calls every store that takes part, one after the other, without waiting. A store that fails keeps no other from it. */
export function tellStores(rootStore: IStateTreeNode, member: 'afterUserSet' | 'afterReturn' | 'clearUserData') {
  for (const [, store] of getStores(rootStore)) {
    try {
      store[member]?.()?.catch(recordError)
    } catch (error) {
      recordError(error)
    }
  }
}

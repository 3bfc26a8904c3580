import { recordError } from 'app/platform/telemetry/crash-reports'
import { NoAnswer } from 'app/utils/no-answer'
import { getMembers, type IStateTreeNode } from 'mobx-state-tree'

/** Lifecycle members; a store may define any of them. */
export interface Lifecycle {
  /** Called once after the start, signed in or not. */
  afterSetup?(): Promise<void> | void
  /** Called whenever the signed-in user is set: at the start or a sign-in, but also after an edit of the profile. */
  afterUserSet?(): Promise<void> | void
  /**
   * Loads what the signed-in user needs, in the background. Called after `afterUserSet`, and again with `afterReturn`:
   * one failed request, or three seconds offline, must not leave the store stale until the next start.
   */
  loadForUser?(): unknown
  /**
   * Called while signed in, when the app returns from the background, or the network or a socket reconnects: reload
   * data that may be stale.
   */
  afterReturn?(): Promise<void> | void
  /** Called at a sign-out: delete all data of the user. */
  clearUserData?(): void
  /** The part that is saved and restored at the next start. */
  readonly snapshotForStorage?: Record<string, unknown>
}

/** All stores with their keys, in the root store's order. */
export const getStores = (rootStore: IStateTreeNode): [key: string, store: Lifecycle][] =>
  Object.keys(getMembers(rootStore).properties).map((key) => [
    key,
    (rootStore as Record<string, unknown>)[key] as Lifecycle,
  ])

/** For rejections of lifecycle members. Unreachable services aren't reported, as they are no fault of the app. */
export const reportFailure = (error: unknown) => {
  if (!(error instanceof NoAnswer)) recordError(error)
}

/** Calls the member on every store, without awaiting it. An exception in one store doesn't stop the others. */
export function tellStores(rootStore: IStateTreeNode, member: 'afterUserSet' | 'afterReturn' | 'clearUserData') {
  const members = member === 'clearUserData' ? [member] : ([member, 'loadForUser'] as const)
  for (const [, store] of getStores(rootStore))
    for (const one of members)
      try {
        Promise.resolve(store[one]?.()).catch(reportFailure)
      } catch (error) {
        recordError(error)
      }
}

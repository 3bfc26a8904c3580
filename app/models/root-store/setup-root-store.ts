import { trackHeapEvent } from 'app/platform/analytics'
import { onReturn } from 'app/platform/app-return'
import { recordError } from 'app/platform/crash-reports'
import { type SnapshotIn, typecheck } from 'mobx-state-tree'
import { Environment } from '../environment'
import { getStores, tellStores } from '../helpers/lifecycle'
import { restoreState } from './persistence'
import { type RootStore, RootStoreModel } from './root-store'

/** How many stores do their start-up work at once. */
const AT_ONCE = 3

/** Brings the app's state back from the last run. A record that cannot be read starts the app signed out. */
export async function setupRootStore(): Promise<RootStore> {
  const environment = new Environment()
  const rootStore = await restoreRootStore(environment)
  rootStore.userStore.setAPIUserToken()
  rootStoreAfterSetup(rootStore).catch(recordError)
  onReturn(() => {
    if (rootStore.userStore.isLoggedIn) tellStores(rootStore, 'afterReturn')
  })
  return rootStore
}

async function restoreRootStore(environment: Environment) {
  try {
    const state = (await restoreState()) as SnapshotIn<typeof RootStoreModel>
    typecheck(RootStoreModel, state) // creating a store checks only in development
    const rootStore = RootStoreModel.create(state, environment)
    trackHeapEvent('root-store-setup-success')
    return rootStore
  } catch (error) {
    trackHeapEvent({ name: 'root-store-setup-error', payload: { message: describe(error) } })
    return RootStoreModel.create({}, environment)
  }
}

/** The state tree quotes the values that do not fit: a token, a phone number. They stay on the device. */
const describe = (error: unknown) =>
  (error instanceof Error && error.message.replace(/`[^`]*`/g, '…')) || 'no error message'

async function rootStoreAfterSetup(rootStore: RootStore) {
  const started = Date.now()
  const waiting = getStores(rootStore).flatMap(([, store]) => (store.afterSetup ? [store] : []))
  const work = async () => {
    for (let store = waiting.shift(); store; store = waiting.shift()) await store.afterSetup?.()
  }
  await Promise.all(Array.from({ length: AT_ONCE }, work))
  trackHeapEvent({ name: 'root-store-after-setup-done', payload: { duration: Date.now() - started } })
}

import { trackHeapEvent } from 'app/platform/analytics'
import { onReturn } from 'app/platform/app-return'
import { recordError } from 'app/platform/crash-reports'
import { Environment } from '../environment'
import { getStores, tellStores } from '../helpers/lifecycle'
import { restartWhenUserChanges, restoreState, type StoredState } from './persistence'
import { type RootStore, RootStoreModel } from './root-store'

/** How many stores do their start-up work at once. */
const AT_ONCE = 3

/** Brings the app's state back from the last run. */
export async function setupRootStore(): Promise<RootStore> {
  const environment = new Environment()
  const rootStore = await restoreRootStore(environment)
  restartWhenUserChanges()
  rootStore.userStore.setAPIUserToken()
  rootStoreAfterSetup(rootStore).catch(recordError)
  onReturn(() => {
    if (rootStore.userStore.isLoggedIn) tellStores(rootStore, 'afterReturn')
  })
  return rootStore
}

async function restoreRootStore(environment: Environment) {
  try {
    const rootStore = RootStoreModel.create(leaveOutMisfits(await restoreState()), environment)
    trackHeapEvent('root-store-setup-success')
    return rootStore
  } catch (error) {
    reportMisfit(error instanceof Error ? error.name : 'no error')
    return RootStoreModel.create({}, environment)
  }
}

const fits = (state: StoredState) => RootStoreModel.is(state)

/**
 * An older or newer version may have saved a field in another shape. That field alone is lost; only a user without an
 * id or a token is signed out. Creating a store checks its snapshot only in development.
 */
function leaveOutMisfits(state: StoredState): StoredState {
  if (fits(state)) return state
  const kept: StoredState = {}
  for (const [store, fields] of Object.entries(state)) {
    const fitting = Object.entries(fields ?? {}).filter(([field, value]) => {
      const isFitting = fits({ [store]: { [field]: value } })
      if (!isFitting) reportMisfit(`${store}.${field}`)
      return isFitting
    })
    kept[store] = Object.fromEntries(fitting)
  }
  if (kept.userStore?.id && kept.userStore.token) return kept
  return { ...kept, userStore: {}, navigationStore: {} }
}

/** Only the place: the values may be a token or a phone number. */
const reportMisfit = (message: string) => trackHeapEvent({ name: 'root-store-setup-error', payload: { message } })

async function rootStoreAfterSetup(rootStore: RootStore) {
  const started = Date.now()
  const waiting = getStores(rootStore).flatMap(([, store]) => (store.afterSetup ? [store] : []))
  const work = async () => {
    for (let store = waiting.shift(); store; store = waiting.shift()) await store.afterSetup?.()
  }
  await Promise.all(Array.from({ length: AT_ONCE }, work))
  trackHeapEvent({ name: 'root-store-after-setup-done', payload: { duration: Date.now() - started } })
}

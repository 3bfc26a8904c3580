import { onReturn } from 'app/platform/lifecycle/app-return'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { Environment } from '../environment'
import { getStores, reportFailure, tellStores } from '../helpers/lifecycle'
import { mergeWritten } from './merge-written'
import { restartWhenUserChanges, restoreState, type StoredState, withoutUser } from './persistence'
import { type RootStore, RootStoreModel } from './root-store'

/** Maximum number of stores in `afterSetup` at the same time. */
const AT_ONCE = 3

/** Restores the stores from the last run. */
export async function setupRootStore(): Promise<RootStore> {
  const environment = new Environment()
  const rootStore = await restoreRootStore(environment)
  chooseFirstPage(rootStore)
  restartWhenUserChanges()
  rootStore.userStore.setAPIUserToken()
  // Home's posts are the first thing that a signed-in user waits for: they load while the page renders.
  if (!rootStore.navigationStore.showAuthFlow) void rootStore.contentStore.fetchHomeFeed()
  rootStoreAfterSetup(rootStore).catch(reportFailure)
  onReturn(() => {
    if (rootStore.userStore.isLoggedIn) tellStores(rootStore, 'afterReturn')
  })
  return rootStore
}

/** A signed-in user starts at Home, even if the last steps of joining are missing: those can be skipped. */
export const chooseFirstPage = ({ navigationStore, userStore }: RootStore) =>
  navigationStore.setShowAuthFlow(!userStore.isLoggedIn || userStore.isWaiting)

async function restoreRootStore(environment: Environment) {
  try {
    const { state, written = [] } = await restoreState()
    const fitting = leaveOutMisfits(state)
    const left = fitting.userStore ? written.map(fittingFields) : []
    const rootStore = RootStoreModel.create([...left, fitting].reduce(mergeWritten), environment)
    trackHeapEvent('root-store-setup-success')
    return rootStore
  } catch (error) {
    reportMisfit(error instanceof Error ? error.name : 'no error')
    return RootStoreModel.create({}, environment)
  }
}

const fits = (state: StoredState) => RootStoreModel.is(state)

/**
 * Another version of the app may have saved a field in another shape. Only that field is dropped. In production the
 * library doesn't validate snapshots itself.
 */
function fittingFields(state: StoredState): StoredState {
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
  return kept
}

/** Without an id or a token the user is signed out. */
function leaveOutMisfits(state: StoredState): StoredState {
  const kept = fittingFields(state)
  if (kept === state || (kept.userStore?.id && kept.userStore.token)) return kept
  return { ...withoutUser(kept), navigationStore: {} }
}

/** Field names only: the values may be tokens or phone numbers. */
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

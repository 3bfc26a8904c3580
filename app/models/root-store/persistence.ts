import { trackHeapEvent } from 'app/platform/analytics'
import { recordError } from 'app/platform/crash-reports'
import { readCredential, writeCredential } from 'app/platform/credentials'
import { load, save } from 'app/platform/storage'
import { latestOnly } from 'app/utils/latest-only'

export const ROOT_STATE_STORAGE_KEY = 'root'

/** What is kept of each store, by the store's key. */
type StoredState = Record<string, Record<string, unknown> | undefined>

/** Tokens never enter the stored record. `owner` is the field that says whose token it is. */
const tokens = [
  { name: 'user-token', store: 'userStore', field: 'token', owner: 'id' },
  { name: 'admin-token', store: 'adminStore', field: 'loginAsUserOriginalToken', owner: 'loginAsUserOriginalUserId' },
] as const

/** The record of the last run with its tokens. */
export async function restoreState(): Promise<StoredState> {
  const state = ((await load(ROOT_STATE_STORAGE_KEY)) ?? {}) as StoredState
  for (const { name, store, field, owner } of tokens) {
    const token = await readCredential(name)
    const kept = state[store]
    // The protected storage may outlive the app: a token without its owner is a stranger's.
    if (!token) continue
    if (kept?.[owner]) kept[field] ??= token
    else await writeCredential(name, '')
  }
  // A record moved to another phone comes without its tokens: nobody is signed in there.
  if (!state.userStore?.token) delete state.navigationStore?.showAuthFlow
  return state
}

/** One save at a time: an older state never replaces a newer one, and after a sign-out no token comes back. */
export const storeState = latestOnly(async (state: StoredState) => {
  const record = { ...state }
  for (const { name, store, field } of tokens) {
    const { [field]: token, ...kept } = record[store] ?? {}
    if (record[store]) record[store] = kept
    await writeCredential(name, String(token ?? '')).catch(recordError)
  }
  if (await save(ROOT_STATE_STORAGE_KEY, record)) return
  // The device is full: the user and the way to the right pages matter most.
  const { userStore, navigationStore } = record
  if (!(await save(ROOT_STATE_STORAGE_KEY, { userStore, navigationStore }))) trackHeapEvent('root-store-save-error')
})

import { trackHeapEvent } from 'app/platform/analytics'
import { onForeground } from 'app/platform/app-state'
import { recordError } from 'app/platform/crash-reports'
import { onCredentialChange, readCredential, writeCredential } from 'app/platform/credentials'
import { restartApp } from 'app/platform/restart-app'
import { load, save } from 'app/platform/storage'
import { latestOnly } from 'app/utils/latest-only'

export const ROOT_STATE_STORAGE_KEY = 'root'

/** What is kept of each store, by the store's key. */
export type StoredState = Record<string, Record<string, unknown> | undefined>

/** Tokens never enter the stored record. `owner` is the field that says whose token it is. */
const tokens = [
  { name: 'user-token', store: 'userStore', field: 'token', owner: 'id' },
  { name: 'admin-token', store: 'adminStore', field: 'loginAsUserOriginalToken', owner: 'loginAsUserOriginalUserId' },
] as const

/** What the protected storage holds. Undefined after a failed read: then nothing of the last run may be overwritten. */
let held: Map<string, string> | undefined

async function readTokens() {
  const read = new Map<string, string>()
  for (const { name } of tokens) read.set(name, (await readCredential(name)) ?? '')
  return read
}

async function writeToken(name: string, token: string) {
  if (held?.get(name) === token) return
  await writeCredential(name, token)
  held?.set(name, token)
}

/** The record of the last run with its tokens. Empty while the protected storage is locked. */
export async function restoreState(): Promise<StoredState> {
  held = undefined
  try {
    held = await readTokens()
  } catch (error) {
    recordError(error)
    restartWhenUnlocked()
    return {}
  }
  const state = ((await load(ROOT_STATE_STORAGE_KEY)) ?? {}) as StoredState
  for (const { name, store, field, owner } of tokens) {
    const token = held.get(name)
    const kept = state[store]
    // The protected storage may outlive the app: a token without its owner is a stranger's.
    if (!token) continue
    if (kept?.[owner]) kept[field] ??= token
    else await writeToken(name, '')
  }
  // Without a token the record was moved to another phone: nobody is signed in there. With one the user goes Home, also
  // from the last steps of joining, which can be skipped anyway.
  state.navigationStore = { ...state.navigationStore, showAuthFlow: !state.userStore?.token }
  return state
}

/** A push after a reboot starts the app before the phone was first unlocked. */
function restartWhenUnlocked() {
  const stop = onForeground(() => {
    if (held) return stop()
    readTokens().then(
      () => held || restartApp(),
      () => {}, // still locked
    )
  })
}

/** Signing in or out in one tab of a browser does so in all: an old tab must not bring its user back. */
export const restartWhenUserChanges = () =>
  onCredentialChange((name, value) => {
    if (held?.has(name) && held.get(name) !== (value ?? '')) restartApp()
  })

/** One save at a time: an older state never replaces a newer one, and after a sign-out no token comes back. */
export const storeState = latestOnly(async (state: StoredState) => {
  if (!held && !state.userStore?.token) return // still locked, and nobody has signed in since
  held ??= new Map()
  const record = { ...state }
  for (const { name, store, field } of tokens) {
    const { [field]: token, ...kept } = record[store] ?? {}
    if (record[store]) record[store] = kept
    await writeToken(name, String(token ?? '')).catch(recordError)
  }
  if (await save(ROOT_STATE_STORAGE_KEY, record)) return
  // The device is full: the user and the way to the right pages matter most.
  const { userStore, navigationStore } = record
  if (!(await save(ROOT_STATE_STORAGE_KEY, { userStore, navigationStore }))) trackHeapEvent('root-store-save-error')
})

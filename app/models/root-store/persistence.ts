import { onForeground } from 'app/platform/lifecycle/app-state'
import { restartApp } from 'app/platform/lifecycle/restart-app'
import { onCredentialChange, readCredential, writeCredential } from 'app/platform/storage/credentials'
import { load, save } from 'app/platform/storage/storage'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { latestOnly } from 'app/utils/latest-only'
import { claimWritten, saveWritten, splitWritten } from './written-records'

export const ROOT_STATE_STORAGE_KEY = 'root'

/** Saved snapshots by store key. */
export type StoredState = Record<string, Record<string, unknown> | undefined>

/** Tokens are saved separately. `owner` is the field with the id of the token's user. */
const tokens = [
  { name: 'user-token', store: 'userStore', field: 'token', owner: 'id' },
  { name: 'admin-token', store: 'adminStore', field: 'loginAsUserOriginalToken', owner: 'loginAsUserOriginalUserId' },
] as const

/** Cached contents of the secure storage. Undefined after a failed read: only a new sign-in may overwrite them. */
let held: Map<string, string> | undefined

/** The last saved state. Typing changes only one of its two parts, and most other changes only the other. */
let saved: StoredState | undefined

/** Another tab has signed in or out. This one saves nothing more until it has reloaded. */
let isOutdated = false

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

const ownerOf = ({ userStore }: StoredState) => userStore?.token && userStore.id

/** Drops everything that a user wrote or chose: nobody else may see it. */
export const withoutUser = ({ featureFlagStore, navigationStore, adminStore }: StoredState): StoredState => ({
  featureFlagStore,
  navigationStore,
  adminStore,
})

interface Restored {
  /** With its tokens. Empty while the secure storage is locked. */
  state: StoredState
  /** What the user wrote in this tab before its restart, then in tabs that have closed. */
  written?: StoredState[]
}

export async function restoreState(): Promise<Restored> {
  held = undefined
  saved = undefined
  isOutdated = false
  const left = await claimWritten() // takes a moment, in which another tab may sign in or out
  try {
    held = await readTokens()
  } catch (error) {
    recordError(error)
    restartWhenUnlocked()
    return { state: {} }
  }
  const state = ((await load(ROOT_STATE_STORAGE_KEY)) ?? {}) as StoredState
  for (const { name, store, field, owner } of tokens) {
    const token = held.get(name)
    const kept = state[store]
    // The secure storage may survive an uninstall: a token without its owner belongs to a previous user.
    if (!token) continue
    if (kept?.[owner]) kept[field] ??= token
    else await writeToken(name, '').catch(recordError)
  }
  if (state.userStore && !state.userStore.token) {
    // The state was moved to another phone, or the app was closed during a sign-out.
    const rest = withoutUser(state)
    await storeState(rest)
    return { state: rest }
  }
  const user = ownerOf(state)
  return { state, written: left.flatMap(({ owner, written }) => (owner === user ? [written] : [])) }
}

/** A push after a reboot may start the app before the phone's first unlock. */
function restartWhenUnlocked() {
  const stop = onForeground(() => {
    if (held) return stop()
    readTokens().then(
      () => held || restartApp(),
      () => {}, // still locked
    )
  })
}

/** Signing in or out applies to all tabs of a browser: an old tab must not restore its user. */
export const restartWhenUserChanges = () =>
  onCredentialChange((name, value) => {
    if (!held?.has(name) || held.get(name) === (value ?? '')) return
    isOutdated = true
    restartApp()
  })

/** One save at a time, always of the newest state: no race can restore a token after a sign-out. */
export const storeState = latestOnly(async (state: StoredState) => {
  if (isOutdated) return
  if (!held && !state.userStore?.token) return // still locked, and no sign-in since
  held ??= new Map()
  const record = { ...state }
  for (const { name, store, field } of tokens) {
    const { [field]: token, ...kept } = record[store] ?? {}
    if (record[store]) record[store] = kept
    await writeToken(name, String(token ?? '')).catch(recordError)
  }
  const { common, written } = splitWritten(record)
  const owner = ownerOf(state)
  const hasChanged = (part: StoredState) => !saved || Object.keys(part).some((store) => state[store] !== saved?.[store])
  const keepWritten = async () => (owner && !hasChanged(written)) || saveWritten(written, owner)
  const keepCommon = async () => !hasChanged(common) || save(ROOT_STATE_STORAGE_KEY, common)
  if ((await keepWritten()) && (await keepCommon())) {
    saved = state
    return
  }
  // Storage full: save at least the user and the navigation.
  saved = undefined
  const { userStore, navigationStore } = record
  const isUserKept = await save(ROOT_STATE_STORAGE_KEY, { userStore, navigationStore })
  if (!((await keepWritten()) && isUserKept)) trackHeapEvent('root-store-save-error')
})

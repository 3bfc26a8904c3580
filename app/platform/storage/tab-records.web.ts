import { randomId } from '../random-id'
import type { TabRecords } from './tab-records.types'

const PREFIX = 'written.'
/** Outlives a reload of the tab. */
const OWN_KEY = 'written'

/**
 * Resolves to whether this page got the record's lock. A page holds its locks until it ends, however that happens. One
 * in the browser's back/forward cache ends when another page requests the lock.
 */
const claim = (key: string, options: LockOptions = { ifAvailable: true }) =>
  new Promise<boolean>((resolve) => {
    const hold = (lock: Lock | null) => {
      resolve(Boolean(lock))
      return lock && new Promise(() => {})
    }
    navigator.locks.request(key, options, hold).catch(() => resolve(false))
  })

/**
 * Claims the record of the page that this tab showed before, which may take a moment to end. A duplicated tab can't:
 * the original still holds it.
 */
async function claimFormer() {
  const key = sessionStorage.getItem(OWN_KEY)
  return key && (await claim(key, { signal: AbortSignal.timeout(300) })) ? key : undefined
}

async function claimNew() {
  const key = PREFIX + randomId()
  sessionStorage.setItem(OWN_KEY, key)
  await claim(key)
  return key
}

/** Also true after a restart of the browser, when the other tabs return for their records, too. */
const isBack = () =>
  performance.getEntriesByType('navigation').some((one) => 'type' in one && one.type === 'back_forward')

export const { claimRecords, findRecords, removeRecords }: TabRecords = {
  async claimRecords() {
    if (!navigator.locks) return [] // old browsers, and pages without https
    const former = await claimFormer()
    // If the record is gone, another tab has taken over its texts: look for them among the records left behind.
    if (former && isBack() && localStorage.getItem(former)) return [former]
    const own = former ?? (await claimNew())
    const keys = findRecords().filter((key) => key !== own)
    const areLeft = await Promise.all(keys.map((key) => claim(key)))
    return [own, ...keys.filter((_, at) => areLeft[at])]
  },
  findRecords: () => Object.keys(localStorage).filter((key) => key.startsWith(PREFIX)),
  removeRecords(keys) {
    for (const key of keys) localStorage.removeItem(key)
  },
}

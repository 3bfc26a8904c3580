import { readText } from 'app/platform/storage/key-value'
import { load, save } from 'app/platform/storage/storage'
import { claimRecords, findRecords, removeRecords } from 'app/platform/storage/tab-records'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { isRecord } from 'app/utils/is-record'
import type { StoredState } from './persistence'

/** Stores whose saved state is unsent text, which belongs to the tab in which it was written. */
const writtenIn = ['contentStore', 'mediaStore', 'directMessageStore']

/**
 * Keys of this tab's own record, then of those that it has claimed but not saved again yet. Empty where everything is
 * in the common record.
 */
let records: string[] = []

interface WrittenRecord {
  /** The user's id. */
  owner: unknown
  written: StoredState
}

/** What was written in this tab before its restart, then in tabs that have ended. */
export async function claimWritten(): Promise<WrittenRecord[]> {
  records = await claimRecords().catch(() => [])
  const contents = await Promise.all(records.map((key) => load(key).catch(recordError)))
  return contents.filter((one): one is WrittenRecord => isRecord(one) && Boolean(one.owner) && isRecord(one.written))
}

/**
 * Whether any tab has unsent text: a sign-out in one of them deletes it all. Every unsent item has a text, if only an
 * empty one.
 */
export const isAnythingWritten = () => findRecords().some((key) => readText(key)?.includes('"text":'))

export function splitWritten(state: StoredState): { common: StoredState; written: StoredState } {
  if (!records.length) return { common: state, written: {} }
  const part = (isWritten: boolean) =>
    Object.fromEntries(Object.entries(state).filter(([store]) => writtenIn.includes(store) === isWritten))
  return { common: part(false), written: part(true) }
}

/** Resolves to whether the text was saved. Without an owner, e.g. after a sign-out, deletes the records of all tabs. */
export async function saveWritten(written: StoredState, owner: unknown): Promise<boolean> {
  const [own, ...left] = records
  if (!own) return true
  if (!owner) {
    removeRecords(findRecords())
    return true
  }
  if (!(await save(own, { owner, written }))) return false
  records = [own]
  removeRecords(left) // only now, as this page may close at any time
  return true
}

import type { TabRecords } from './tab-records.types'

/** A phone has no other tabs. */
export const { claimRecords, removeRecords }: TabRecords = {
  claimRecords: async () => [],
  removeRecords() {},
}

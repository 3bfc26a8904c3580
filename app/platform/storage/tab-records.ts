import type { TabRecords } from './tab-records.types'

/** A phone has no other tabs. */
export const { claimRecords, findRecords, removeRecords }: TabRecords = {
  claimRecords: async () => [],
  findRecords: () => [],
  removeRecords() {},
}

import type { CodeFiles } from './code-files.types'

/** Phones have all code at hand. */
export const { isLoadFailure, isOutdated }: CodeFiles = {
  isLoadFailure: () => false,
  isOutdated: async () => false,
}

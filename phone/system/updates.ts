import { readdirSync } from 'node:fs'
import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Platform } from '../packages'

/** Where the system has put the pictures that came with the app, by their hash. */
const findAssets = (platform: Platform) => {
  const folder = `dist-phone/${platform}/assets`
  return Object.fromEntries(readdirSync(folder).map((hash) => [hash, pathToFileURL(resolve(folder, hash)).href]))
}

/** Over-the-air updates. */
export function createUpdates(platform: Platform) {
  let isPublished = false
  let isFetched = false
  let installed = 0
  return {
    module: {
      isEnabled: true,
      isEmbeddedLaunch: true,
      initialContext: {},
      localAssets: findAssets(platform),
      checkForUpdateAsync: async () => ({ isAvailable: isPublished }),
      async fetchUpdateAsync() {
        isFetched = true
        return { isNew: true }
      },
      async reload() {
        installed++
      },
    },
    publish() {
      isPublished = true
    },
    isFetched: () => isFetched,
    installed: () => installed,
  }
}

/** Over-the-air updates. */
export function createUpdates() {
  let isPublished = false
  let isFetched = false
  let installed = 0
  return {
    module: {
      isEnabled: true,
      isEmbeddedLaunch: true,
      initialContext: {},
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

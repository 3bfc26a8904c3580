import { trackHeapEvent } from 'app/platform/analytics'
import { syncBundle } from 'app/platform/bundle-update'
import type { BundleStatus } from 'app/platform/bundle-update.types'
import { save } from 'app/platform/storage'
import { wait } from 'app/utils/wait'
import { flow, toGenerator, types } from 'mobx-state-tree'
import type { Flow } from '../helpers/ask'
import { setters } from '../helpers/setters'

const ATTEMPTS = 3

/** Saved as "true" when an update starts to download, until the next start of the app. */
export const NAVIGATION_SHOULD_RESTORE_KEY = 'NAVIGATION_SHOULD_RESTORE_KEY'

/** Over-the-air updates: installed without asking, and the app restarts on the same page. */
export const BundleUpdateModel = types
  .model()
  .volatile(() => ({
    checkingCodePush: false,
    codePushStatus: null as BundleStatus | null,
    /** True from the start of a download until the last retry. */
    isDownloadingPackage: false,
    /** Percent. */
    codePushDownloadProgress: 0,
  }))
  .actions((self) => ({
    ...setters(self, 'isDownloadingPackage'),
    setDownloadingProgress(percent: number) {
      self.codePushDownloadProgress = percent
    },
    setCodePushStatus(status: BundleStatus, retryCount: number, source: string) {
      trackHeapEvent({ name: 'code-push-status-changed', payload: { status, retryCount, source } })
      self.codePushStatus = status
      if (status === 'DOWNLOADING_PACKAGE') void save(NAVIGATION_SHOULD_RESTORE_KEY, 'true')
    },
  }))
  .actions((self) => {
    const attempt = (retryCount: number, source: string) =>
      syncBundle({
        onStatus(status) {
          self.setCodePushStatus(status, retryCount, source)
          if (status !== 'DOWNLOADING_PACKAGE') return
          self.setIsDownloadingPackage(true)
          self.setDownloadingProgress(0)
        },
        onProgress: (share) => self.setDownloadingProgress(share * 100),
      }).then(
        () => true,
        async (error) => {
          trackHeapEvent({ name: 'code-push-error-caught', payload: { error: String(error), retryCount, source } })
          await wait(1000)
          return false
        },
      )

    return {
      /** One check at a time: calls during one are ignored. */
      checkForCodePush: flow(function* (source: string): Flow {
        if (self.checkingCodePush) return
        self.checkingCodePush = true
        let retryCount = 0
        while (retryCount < ATTEMPTS && !(yield* toGenerator(attempt(retryCount, source)))) retryCount++
        if (retryCount === ATTEMPTS) trackHeapEvent({ name: 'code-push-failed', payload: { retryCount, source } })
        self.setIsDownloadingPackage(false)
        self.setDownloadingProgress(0)
        self.checkingCodePush = false
      }),
    }
  })

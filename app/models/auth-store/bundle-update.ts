import { isFree, isHeldOpen } from 'app/platform/lifecycle/hold-open'
import { getLastLeave, getLastUse } from 'app/platform/lifecycle/last-use'
import { save } from 'app/platform/storage/storage'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { syncBundle } from 'app/platform/updates/bundle-update'
import type { BundleStatus } from 'app/platform/updates/bundle-update.types'
import { watchStandstill } from 'app/utils/standstill'
import { wait } from 'app/utils/wait'
import { flow, toGenerator, types } from 'mobx-state-tree'
import type { Flow } from '../helpers/ask'
import { setters } from '../helpers/setters'

const ATTEMPTS = 3
const LONGEST_CHECK = 15_000
/** The code itself is one step of the progress: on a slow line its megabytes take half a minute. */
const LONGEST_STEP = 45_000
/** The system may tell that long after a return by which notification or link it came. */
const RETURN_MILLIS = 400

const forever = new Promise<never>(() => {})

/** Saved as "true" when an update starts to download or is installed, until the next start of the app. */
export const NAVIGATION_SHOULD_RESTORE_KEY = 'NAVIGATION_SHOULD_RESTORE_KEY'

/**
 * Over-the-air updates: installed without asking, and the app restarts on the same page. At the start the app is covered
 * meanwhile. Once somebody uses it an update is downloaded unseen, and installed at the next return at which nothing
 * would be lost, before anything is pressed; else it runs from the next start on.
 */
export const BundleUpdateModel = types
  .model()
  .volatile(() => ({
    checkingCodePush: false,
    codePushStatus: null as BundleStatus | null,
    /** The app is covered: until the restart, or until the last attempt has failed. */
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
      const leadsToRestart = status === 'DOWNLOADING_PACKAGE' || status === 'INSTALLING_UPDATE'
      if (leadsToRestart) void save(NAVIGATION_SHOULD_RESTORE_KEY, 'true')
    },
  }))
  .actions((self) => {
    /** While an update is ready. */
    let install: (() => void) | undefined
    const installOnReturn = async () => {
      await wait(RETURN_MILLIS)
      if (isFree() && getLastUse() < getLastLeave()) install?.()
    }

    /** Resolves without a newer bundle, or when its download stands still: then the next check may do better. */
    const sync = (retryCount: number, source: string, isAtStart: boolean) =>
      new Promise<void>((resolve, reject) => {
        const setStatus = (status: BundleStatus) => self.setCodePushStatus(status, retryCount, source)
        let isGivenUp = false
        const giveUp = () => {
          isGivenUp = true
          setStatus('UPDATE_IGNORED')
          resolve()
        }
        // After a failed attempt the app is still covered while it asks again.
        let download = self.isDownloadingPackage ? watchStandstill(LONGEST_CHECK, giveUp) : undefined
        syncBundle({
          onStatus(status) {
            if (isGivenUp) return
            setStatus(status)
            if (status === 'DOWNLOADING_PACKAGE') {
              self.setDownloadingProgress(0)
              download?.stop()
              download = watchStandstill(LONGEST_STEP, giveUp)
              if (isAtStart && !isHeldOpen() && !Number.isFinite(getLastUse())) self.setIsDownloadingPackage(true)
            } else if (status === 'INSTALLING_UPDATE') self.setIsDownloadingPackage(true)
          },
          onProgress(share) {
            if (isGivenUp) return
            download?.progress()
            self.setDownloadingProgress(share * 100)
          },
          async mayInstall() {
            download?.stop()
            if (isGivenUp) await forever
            if (!self.isDownloadingPackage)
              await new Promise<void>((resolve) => {
                install = resolve
              })
          },
        })
          .then(resolve, reject)
          .finally(() => download?.stop())
      })

    const attempt = (retryCount: number, source: string, isAtStart: boolean) =>
      sync(retryCount, source, isAtStart).then(
        () => true,
        async (error) => {
          trackHeapEvent({ name: 'code-push-error-caught', payload: { error: String(error), retryCount, source } })
          await wait(1000)
          return false
        },
      )

    return {
      /** One check at a time. It lasts until its update is installed, which a return allows. */
      checkForCodePush: flow(function* (source: 'user-store' | 'popup-handler'): Flow {
        if (self.checkingCodePush) {
          if (source === 'popup-handler') void installOnReturn()
          return
        }
        self.checkingCodePush = true
        let retryCount = 0
        const isAtStart = source === 'user-store'
        while (retryCount < ATTEMPTS && !(yield* toGenerator(attempt(retryCount, source, isAtStart)))) retryCount++
        if (retryCount === ATTEMPTS) trackHeapEvent({ name: 'code-push-failed', payload: { retryCount, source } })
        self.setIsDownloadingPackage(false)
        self.setDownloadingProgress(0)
        self.checkingCodePush = false
      }),
    }
  })

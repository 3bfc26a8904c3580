import { canRestart, isHeldOpen } from 'app/platform/lifecycle/hold-open'
import { getLastBackgroundTime, getLastUse } from 'app/platform/lifecycle/last-use'
import { watchStandstill } from 'app/platform/lifecycle/standstill'
import { save } from 'app/platform/storage/storage'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { syncBundle } from 'app/platform/updates/bundle-update'
import type { BundleStatus } from 'app/platform/updates/bundle-update.types'
import { wait } from 'app/utils/wait'
import { flow, toGenerator, types } from 'mobx-state-tree'
import type { Flow } from '../helpers/call-api'
import { setters } from '../helpers/setters'

const ATTEMPTS = 3
const LONGEST_CHECK = 15_000
/** The bundle itself is a single progress step: on slow networks, its megabytes take half a minute. */
const LONGEST_STEP = 45_000
/** How long after a return the system may report the notification or link that caused it. */
const RETURN_MILLIS = 400

const forever = new Promise<never>(() => {})

/** Saved as "true" when an update starts to download or is installed, until the next start of the app. */
export const NAVIGATION_SHOULD_RESTORE_KEY = 'NAVIGATION_SHOULD_RESTORE_KEY'

/**
 * Over-the-air updates, installed without asking; the app restarts on the same page. At start-up, a cover hides the app
 * during the download. Once the app is in use, updates download in the background. They are installed when the user
 * returns to the app, before anything is pressed and only if nothing would be lost; otherwise they run from the next
 * start.
 */
export const BundleUpdateModel = types
  .model()
  .volatile(() => ({
    checkingCodePush: false,
    codePushStatus: null as BundleStatus | null,
    /** Whether the cover hides the app: until the restart, or until the last attempt has failed. */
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
    /** Set once an update is ready to install. */
    let install: (() => void) | undefined
    const installOnReturn = async () => {
      await wait(RETURN_MILLIS)
      if (canRestart() && getLastUse() < getLastBackgroundTime()) install?.()
    }

    /** Resolves if there is no newer bundle, or if its download stalls: the next check may succeed. */
    const sync = (retryCount: number, source: string, isAtStart: boolean) =>
      new Promise<void>((resolve, reject) => {
        const setStatus = (status: BundleStatus) => self.setCodePushStatus(status, retryCount, source)
        let isGivenUp = false
        const giveUp = () => {
          isGivenUp = true
          setStatus('UPDATE_IGNORED')
          resolve()
        }
        // After a failed attempt, the app stays covered during the next check.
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
      /**
       * Runs one check at a time, which lasts until its update is installed. Calls during it report the user's return,
       * which may install the update.
       */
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

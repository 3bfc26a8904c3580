import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEmbeddedLaunch,
  isEnabled,
  reloadAsync,
  updateId,
} from 'expo-updates'
import notifee from 'react-native-notify-kit'
import { keepSeenLink } from '../links/seen-link'
import { getInitialPush } from '../notifications/push'
import type { BundleUpdate } from './bundle-update.types'

const forever = new Promise<never>(() => {})

/**
 * Native code keeps the last pressed notification until it is read. It survives the reload, and would pass that press
 * to the new bundle.
 */
const forgetPresses = () => void Promise.allSettled([getInitialPush(), notifee.getInitialNotification()])

/** Updates need the certificate that verifies each bundle's signature. */
export const { syncBundle, getBundleLabel }: BundleUpdate = {
  async syncBundle({ onStatus, onProgress, mayInstall }) {
    onStatus('CHECKING_FOR_UPDATE')
    const found = isEnabled && !__DEV__ && (await checkForUpdateAsync())
    if (!found || !(found.isAvailable || found.isRollBackToEmbedded)) return onStatus('UP_TO_DATE')

    onStatus('DOWNLOADING_PACKAGE')
    const progress = addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress ?? 0))
    const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync().finally(() => progress.remove())
    if (!isNew && !isRollBackToEmbedded) return onStatus('UP_TO_DATE')

    await mayInstall()
    onStatus('INSTALLING_UPDATE')
    await keepSeenLink()
    forgetPresses()
    await reloadAsync()
    return forever
  },
  // The first group of the UUID identifies an update well enough to read it out to support.
  getBundleLabel: () => (isEmbeddedLaunch ? '' : (updateId?.split('-')[0] ?? '')),
}

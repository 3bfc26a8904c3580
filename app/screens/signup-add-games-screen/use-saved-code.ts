import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { handleLink } from 'app/services/links'
import { withoutSecrets } from 'app/utils/link-formats'
import { useEffect } from 'react'

/** A game's code may have opened the app before the user had joined. */
export function useSavedCode(navigation: ScreenProps<'addGamesScreen'>['navigation'], source: string) {
  const stores = useStores()
  useEffect(() => {
    const { navigationStore } = stores
    const link = navigationStore.dynamicLinkUrl
    if (!link || !navigationStore.isGameConnectDynamicLinkUrl) return
    trackHeapEvent({ name: 'game-connect-link-handled-from-store', payload: { link: withoutSecrets(link) } })
    stores.gameConnectStore.setGameConnectSource(source)
    handleLink(link, navigation, stores)
    navigationStore.clearDynamicLinkUrl()
  }, [navigation, source, stores])
}

import { SHORT_LINK_HOSTS } from 'app/config/build-config'
import { useOpenSheets } from 'app/design-system/components/molecules/bottom-sheet'
import type { ContainerRef } from 'app/go-to/root-navigation'
import { useStores } from 'app/models/root-store/root-store-context'
import { takeLaunchLink } from 'app/platform/links/launch-link'
import { onLink, resolveShortLink } from 'app/platform/links/links'
import { getLinkType } from 'app/utils/link-formats'
import { useEffect } from 'react'
import { handleLink } from './handle-link'

const isShortLink = (link: string) => !getLinkType(link) && SHORT_LINK_HOSTS.includes(link.split('/')[2] ?? '')

const follow = async (link: string) =>
  isShortLink(link) ? ((await resolveShortLink(link).catch(() => null)) ?? link) : link

/** Handles all links that open the app or reach it while it runs. */
export const DynamicLinkHandler = ({ navigationRef }: { navigationRef: ContainerRef }) => {
  const stores = useStores()
  const { dismissAll } = useOpenSheets()
  useEffect(() => {
    const receive = async (link: string | null) => {
      if (!link) return
      const isFollowed = handleLink(await follow(link), navigationRef.current, stores)
      if (isFollowed) dismissAll() // a page would open under an open sheet
    }
    void takeLaunchLink().then(receive)
    return onLink((link) => void receive(link))
  }, [navigationRef, stores, dismissAll])
  return null
}

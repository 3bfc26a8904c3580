import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useLoad } from 'app/components/use-load'
import { useStores } from 'app/models/root-store/root-store-context'
import { useState } from 'react'

/** Most pages of the settings don't name their community, but the first one of their stack does. */
export function useOpenedCommunity() {
  const navigation = useNavigation<NavigationProp<ReactNavigation.RootParamList>>()
  // The stack may have got another first page by the time that this one closes.
  const [id] = useState(() => {
    const params = navigation.getState()?.routes[0]?.params as
      | { communityId?: string; community_id?: string }
      | undefined
    return params?.communityId ?? params?.community_id ?? ''
  })
  return id
}

/**
 * For every page of a community's settings: on each focus the community that they were opened for is put under
 * administration, since a link or a push message may have opened another one's meanwhile; then `load` runs. `community`
 * is set only while the store holds this very one. Somebody who is no longer on the staff gets `isGone`. A page that can
 * be pulled to refresh says whether it `isEmpty`: on the others "Try again" stands only where the failure is told.
 */
export function useSettingsPage(
  load: () => Promise<{ kind: string; code?: string } | undefined>,
  { isEmpty = true }: { isEmpty?: boolean } = {},
) {
  const { communitySettingsStore: store } = useStores()
  const communityId = useOpenedCommunity()
  const community = store.communityId === communityId ? store.community : undefined
  const page = useLoad(
    async () => {
      const opened = await store.setCommunity(communityId)
      return opened.kind === 'ok' ? load() : opened
    },
    { isEmpty: !community || isEmpty },
  )
  return { ...page, communityId, community }
}

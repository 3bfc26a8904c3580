import { useFocusEffect } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { useCallback } from 'react'

/** Reloads friends' lobbies on each focus, and when the user enters or leaves a lobby. */
export const useFriendActivity = () => {
  const { contentStore, lobbyStore } = useStores()
  const ownLobbyId = lobbyStore.lobby?.id
  useFocusEffect(
    useCallback(() => {
      // The first feed request includes them.
      if (contentStore.homeFeedPaginationInfo && !contentStore.isHomeFeedLoading)
        void contentStore.fetchFriendActivity()
    }, [contentStore, ownLobbyId]),
  )
}

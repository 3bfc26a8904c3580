import { useFocusEffect } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { useCallback } from 'react'

/** Keeps the lobbies of friends up to date: they change when the user enters or leaves one, and by themselves. */
export const useFriendActivity = () => {
  const { contentStore, lobbyStore } = useStores()
  const ownLobbyId = lobbyStore.lobby?.id
  useFocusEffect(
    useCallback(() => {
      // The first request for the feed brings them along.
      if (contentStore.homeFeedPaginationInfo && !contentStore.isHomeFeedLoading)
        void contentStore.fetchFriendActivity()
    }, [contentStore, ownLobbyId]),
  )
}

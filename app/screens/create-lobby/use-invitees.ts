import { useStores } from 'app/models/root-store/root-store-context'
import { tellFailure } from 'app/utils/tell-failure'
import { useCallback, useEffect, useState } from 'react'
import { JUST_CHATTING_ITEM, type LobbyType } from './lobby-type'
import type { Invitee } from './send-invites'

/** Whoever may come along: friends who play the games, or all of them where a chat will do. */
export function useInvitees(selectedGames: LobbyType[], people?: Invitee[]) {
  const { friendsStore } = useStores()
  const [isRefreshing, setIsRefreshing] = useState(true)
  const offersEverybody = !selectedGames.length || selectedGames.some(({ id }) => id === JUST_CHATTING_ITEM.id)

  const gameIds = selectedGames.map(({ id }) => id).join()
  const refresh = useCallback(async () => {
    setIsRefreshing(true)
    if (offersEverybody) {
      const result = await friendsStore.getFriends()
      if (!friendsStore.hasFriends) tellFailure(result) // else those known from before will do
    } else {
      tellFailure(await friendsStore.fetchFriendsWithGames(gameIds.split(',')))
    }
    setIsRefreshing(false)
  }, [friendsStore, offersEverybody, gameIds])
  useEffect(() => {
    if (!people) void refresh()
  }, [people, refresh])

  // After a failed search the store still has those of the last one, who may play other games.
  const players = friendsStore.friendsWithGames.filter(({ games }) =>
    selectedGames.some(({ id }) => games.includes(id)),
  )
  const friends: Invitee[] = offersEverybody ? [...friendsStore.friends.values()] : players
  // Friends known from before are there at once; those who play other games are not.
  const isLoading = isRefreshing && !people && !(offersEverybody && friends.length)
  return { invitees: people ?? friends, isLoading, refresh }
}

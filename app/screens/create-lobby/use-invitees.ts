import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import { tellFailure } from 'app/utils/tell-failure'
import { computed } from 'mobx'
import { useCallback, useEffect, useMemo, useState } from 'react'
import { JUST_CHATTING_ITEM, type LobbyType } from './lobby-type'
import type { Invitee } from './send-invites'

/** Who may be invited: friends who play the games, or all of them where a chat will do. */
export function useInvitees(selectedGames: LobbyType[], people?: Invitee[]) {
  const rootStore = useStores()
  const { friendsStore } = rootStore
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

  // Sorted again only when friends or their presence change, not at each choice.
  const invitees = useMemo(
    () =>
      computed(() => {
        if (people) return sortFriends(people, rootStore)
        if (offersEverybody) return sortFriends<Invitee>([...friendsStore.friends.values()], rootStore)
        // After a failed search the store still has those of the last one, who may play other games.
        const asked = gameIds.split(',')
        const players = friendsStore.friendsWithGames.filter(({ games }) => games.some((id) => asked.includes(id)))
        return sortFriends<Invitee>(players, rootStore)
      }),
    [rootStore, friendsStore, people, offersEverybody, gameIds],
  ).get()

  // Friends known from before are there at once; those who play other games are not.
  const isLoading = isRefreshing && !people && !(offersEverybody && invitees.length)
  return { invitees, isLoading, refresh }
}

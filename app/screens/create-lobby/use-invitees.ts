import { useLoad } from 'app/components/use-load'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import { computed } from 'mobx'
import { useMemo } from 'react'
import { JUST_CHATTING_ITEM, type LobbyType } from './lobby-type'
import type { Invitee } from './send-invites'

/** The friends to invite: those who play the chosen games, or all for just chatting. */
export function useInvitees(selectedGames: LobbyType[], people?: Invitee[]) {
  const rootStore = useStores()
  const { friendsStore } = rootStore
  const offersEverybody = !selectedGames.length || selectedGames.some(({ id }) => id === JUST_CHATTING_ITEM.id)

  const gameIds = selectedGames.map(({ id }) => id).join()
  const { state, reload, refresh } = useLoad(async () => {
    if (people) return
    return offersEverybody ? friendsStore.getFriends() : friendsStore.fetchFriendsWithGames(gameIds.split(','))
  })

  // Memoised: sorted again only when friends or their presence change, not on each selection.
  const invitees = useMemo(
    () =>
      computed(() => {
        if (people) return sortFriends(people, rootStore)
        if (offersEverybody) return sortFriends<Invitee>([...friendsStore.friends.values()], rootStore)
        // After a failed search the store still has the previous result, for other games.
        const asked = gameIds.split(',')
        const players = friendsStore.friendsWithGames.filter(({ games }) => games.some((id) => asked.includes(id)))
        return sortFriends<Invitee>(players, rootStore)
      }),
    [rootStore, friendsStore, people, offersEverybody, gameIds],
  ).get()

  return { invitees, state, reload, refresh }
}

import { useLoad } from 'app/components/use-load'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useTimer } from 'app/utils/use-timer'
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { PeopleList } from './people-list'

const PAUSE_MILLIS = 300

/** Everybody in a community, thousands if need be. */
export const AllCommunityUsersScreen = observer(function AllCommunityUsersScreen({
  route,
  navigation,
}: ScreenProps<'allCommunityUsersScreen'>) {
  const rootStore = useStores()
  const page = rootStore.navigationStore.getCommunityScreenFromKey(route.params.communityScreenKey)
  const { state, reload } = useLoad(async () => page?.fetchCommunityUsers())
  const [text, setText] = useState('')
  const pause = useTimer()

  /** Sorted again only when a member joins, leaves or changes status, not at every letter of a search. */
  const members = useMemo(
    () =>
      computed(() =>
        sortFriends(
          page?.communityUsers.map(({ user_id: id, username, profilePicUrl }) => ({ id, username, profilePicUrl })) ??
            [],
          rootStore,
        ),
      ),
    [page, rootStore],
  )
  const search = (typed: string) => {
    setText(typed)
    pause.stop()
    const wanted = typed.trim()
    if (wanted) pause.start(() => void page?.searchCommunityUsers(wanted), PAUSE_MILLIS)
  }
  return (
    <PeopleList
      navigation={navigation}
      headerTx="allCommunityMembersScreen.membersTitle"
      headerTxOptions={{ communityName: page?.community?.name ?? '' }}
      people={members.get()}
      searchText={text}
      onSearch={search}
      state={state}
      onRetry={reload}
      emptyListTx="common.listIsEmpty"
    />
  )
})

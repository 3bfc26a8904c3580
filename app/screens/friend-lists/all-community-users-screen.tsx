import { useFocusEffect } from '@react-navigation/native'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useLoading } from 'app/utils/use-loading'
import { useTimer } from 'app/utils/use-timer'
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useMemo, useState } from 'react'
import { PeopleList } from './people-list'

const PAUSE_MILLIS = 300

/** Everybody in a community, thousands if need be. */
export const AllCommunityUsersScreen = observer(function AllCommunityUsersScreen({
  route,
  navigation,
}: ScreenProps<'allCommunityUsersScreen'>) {
  const rootStore = useStores()
  const page = rootStore.navigationStore.getCommunityScreenFromKey(route.params.communityScreenKey)
  const { state, load } = useLoading(async () => page?.fetchCommunityUsers() ?? { kind: 'ok' })
  const [text, setText] = useState('')
  const pause = useTimer()
  useFocusEffect(useCallback(() => void load(), [load]))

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
      onRetry={load}
      emptyListTx="common.listIsEmpty"
    />
  )
})

import { useFocusEffect } from '@react-navigation/native'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useLoading } from 'app/utils/use-loading'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { PeopleList } from './people-list'

export const AllFriendsScreen = observer(function AllFriendsScreen({ navigation }: ScreenProps<'allFriendsScreen'>) {
  const rootStore = useStores()
  const { friendsStore } = rootStore
  const { state, load } = useLoading(friendsStore.getFriends)
  const [text, setText] = useState('')

  useFocusEffect(useCallback(() => void load(), [load]))

  return (
    <PeopleList
      navigation={navigation}
      headerTx="common.allFriends"
      people={sortFriends([...friendsStore.friends.values()], rootStore)}
      searchText={text}
      onSearch={setText}
      state={friendsStore.hasFriends ? 'done' : state} // cached friends are shown meanwhile
      onRetry={load}
      emptyListTx="common.listIsEmpty"
    />
  )
})

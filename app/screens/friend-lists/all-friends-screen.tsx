import { useLoad } from 'app/components/use-load'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { PeopleList } from './people-list'

export const AllFriendsScreen = observer(function AllFriendsScreen({ navigation }: ScreenProps<'allFriendsScreen'>) {
  const rootStore = useStores()
  const { friendsStore } = rootStore
  const { state, reload } = useLoad(friendsStore.getFriends)
  const [text, setText] = useState('')

  return (
    <PeopleList
      navigation={navigation}
      headerTx="common.allFriends"
      people={sortFriends([...friendsStore.friends.values()], rootStore)}
      searchText={text}
      onSearch={setText}
      state={friendsStore.hasFriends ? 'done' : state} // cached friends are shown meanwhile
      onRetry={reload}
      emptyListTx="common.listIsEmpty"
    />
  )
})

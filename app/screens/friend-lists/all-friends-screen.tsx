import { useFocusEffect } from '@react-navigation/native'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { generalErrorAlert } from 'app/utils/alerts'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { PeopleList } from './people-list'

export const AllFriendsScreen = observer(function AllFriendsScreen({ navigation }: ScreenProps<'allFriendsScreen'>) {
  const rootStore = useStores()
  const { friendsStore } = rootStore
  const [isLoading, setIsLoading] = useState(true)
  const [text, setText] = useState('')

  const load = useCallback(async () => {
    setIsLoading(true)
    // Friends known from before will do.
    if (!(await friendsStore.getFriends()) && !friendsStore.hasFriends) generalErrorAlert()
    setIsLoading(false)
  }, [friendsStore])
  useFocusEffect(useCallback(() => void load(), [load]))

  return (
    <PeopleList
      navigation={navigation}
      headerTx="common.allFriends"
      people={sortFriends([...friendsStore.friends.values()], rootStore)}
      searchText={text}
      onSearch={setText}
      loading={isLoading}
      emptyListTx="common.listIsEmpty"
    />
  )
})

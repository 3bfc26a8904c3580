import { useFocusEffect } from '@react-navigation/native'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { tellFailure } from 'app/utils/tell-failure'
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
    const result = await friendsStore.getFriends()
    if (!friendsStore.hasFriends) tellFailure(result) // otherwise the cached friends are used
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

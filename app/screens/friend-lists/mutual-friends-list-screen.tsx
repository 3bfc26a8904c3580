import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { PeopleList } from './people-list'

/** Mutual friends with another user: from the open profile, or from the route's params. */
export const MutualFriendsListScreen = observer(function MutualFriendsListScreen({
  navigation,
  route: { params },
}: ScreenProps<'mutualFriendsListScreen'>) {
  const { navigationStore } = useStores()
  const profile = navigationStore.getUserProfileScreenFromKey(params?.userProfileScreenKey ?? '')
  const [isLoading, setIsLoading] = useState(Boolean(profile))
  const [text, setText] = useState('')

  useEffect(() => {
    void profile?.fetchUserMutualFriends().then((result) => {
      if (!profile.mutualFriends.length) tellFailure(result)
      setIsLoading(false)
    })
  }, [profile])

  return (
    <PeopleList
      navigation={navigation}
      headerTx="common.mutualFriends"
      people={profile?.mutualFriends ?? params?.mutualFriends ?? []}
      searchText={text}
      onSearch={setText}
      loading={isLoading}
      emptyListText={text ? 'No Results' : 'No Mutual Friends'}
    />
  )
})

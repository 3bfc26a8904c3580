import { useLoad } from 'app/components/use-load'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { PeopleList } from './people-list'

/** Mutual friends with another user: from the open profile, or from the route's params. */
export const MutualFriendsListScreen = observer(function MutualFriendsListScreen({
  navigation,
  route: { params },
}: ScreenProps<'mutualFriendsListScreen'>) {
  const { navigationStore } = useStores()
  const profile = navigationStore.getUserProfileScreenFromKey(params?.userProfileScreenKey ?? '')
  const people = profile?.mutualFriends ?? params?.mutualFriends ?? []
  const { state, reload } = useLoad(async () => profile?.fetchUserMutualFriends())
  const [text, setText] = useState('')

  return (
    <PeopleList
      navigation={navigation}
      headerTx="common.mutualFriends"
      people={people}
      searchText={text}
      onSearch={setText}
      state={people.length ? 'done' : state}
      onRetry={reload}
      emptyListText={translate(text ? 'common.noResults' : 'common.noMutualFriends')}
    />
  )
})

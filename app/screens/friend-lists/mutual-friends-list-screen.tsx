import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useLoading } from 'app/utils/use-loading'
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
  const { state, load } = useLoading(async () => profile?.fetchUserMutualFriends() ?? { kind: 'ok' })
  const people = profile?.mutualFriends ?? params?.mutualFriends ?? []
  const [text, setText] = useState('')

  useEffect(() => void load(), [load])

  return (
    <PeopleList
      navigation={navigation}
      headerTx="common.mutualFriends"
      people={people}
      searchText={text}
      onSearch={setText}
      state={people.length ? 'done' : state}
      onRetry={load}
      emptyListText={translate(text ? 'common.noResults' : 'common.noMutualFriends')}
    />
  )
})

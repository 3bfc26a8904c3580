import { ObjectListScreen, type ObjectListScreenProps, type ObjectRecord } from 'app/components/object-list-screen'
import { goToProfileScreen } from 'app/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { includesText } from 'app/utils/text'

interface Person {
  id: string
  username: string
  profilePicUrl?: string | null
  verified?: boolean | number | null
}

type PeopleListProps = Pick<
  ObjectListScreenProps<ObjectRecord>,
  'headerText' | 'headerTx' | 'headerTxOptions' | 'state' | 'onRetry' | 'emptyListTx' | 'emptyListText'
> & {
  navigation: ScreenProps<'allFriendsScreen'>['navigation']
  people: readonly Person[]
  searchText: string
  onSearch: (text: string) => void
}

/** A list of people that opens their profiles. */
export function PeopleList({ navigation, people, searchText, ...screen }: PeopleListProps) {
  const found = people.filter(({ username }) => includesText(username, searchText))
  return (
    <ObjectListScreen
      {...screen}
      isPeopleList
      listType="goNext"
      goBack={navigation.goBack}
      data={found.map(({ id, username, profilePicUrl, verified }) => ({
        id,
        title: username,
        image: profilePicUrl,
        verified: Boolean(verified),
      }))}
      onItemPress={({ id, title, image }) =>
        goToProfileScreen(navigation, { userId: id, username: title, profilePicUrl: image })
      }
    />
  )
}

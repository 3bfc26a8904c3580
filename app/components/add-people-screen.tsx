import { useNavigation } from '@react-navigation/native'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { Loader } from './legacy/loader'
import { ObjectListScreen } from './object-list-screen'
import { findByName, usePicker } from './picker'
import { useLoad } from './use-load'

interface Person {
  id: string
  username: string
  profilePicUrl: string | null
}

interface AddPeopleScreenProps<P extends Person> {
  /** Adds the button "Done"; without it, only going back confirms. */
  showDone?: boolean
  /** Resolves to undefined if the people couldn't be loaded. */
  fetchData: () => Promise<readonly P[] | undefined>
  /** Receives the selected people, possibly none, and closes the screen. */
  friendsSelected: (people: P[]) => Promise<void>
}

/** A list of people to select. Going back also confirms the selection, unless that has failed before. */
export const AddPeopleScreen = observer(function AddPeopleScreen<P extends Person>({
  showDone = false,
  fetchData,
  friendsSelected,
}: AddPeopleScreenProps<P>) {
  const navigation = useNavigation()
  const stores = useStores()
  const picker = usePicker<P>()
  const [people, setPeople] = useState<readonly P[]>([])
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isHandedOver = useRef(false)
  const hasFailed = useRef(false)

  const { state, reload, isRefreshing, refresh } = useLoad(
    async () => {
      const found = await fetchData()
      if (found) setPeople(found)
      return { kind: found ? 'ok' : 'server' }
    },
    { once: true },
  )

  /** Ignores further presses until `friendsSelected` has settled. */
  const handOver = async () => {
    if (isHandedOver.current) return
    isHandedOver.current = true
    await friendsSelected(people.filter(picker.isChosen)).finally(() => {
      isHandedOver.current = false
      hasFailed.current = true // after a success the page is closed
    })
  }
  const submit = async () => {
    setIsSubmitting(true)
    await handOver().finally(() => setIsSubmitting(false))
  }

  return (
    <ObjectListScreen
      isPeopleList
      listType="select"
      headerTx={showDone ? 'communityAddPeople.inviteFriends' : 'communityAddPeople.title'}
      headerRightTx={showDone && !isSubmitting ? 'common.done' : undefined}
      headerRightDisabled={!people.some(picker.isChosen)}
      headerRightComponent={isSubmitting ? <Loader size="small" /> : undefined}
      onHeaderRightPress={() => void submit()}
      goBack={() => (hasFailed.current ? navigation.goBack() : void handOver())}
      onSearch={picker.setSearchText}
      data={findByName(sortFriends(people, stores), picker.searchText, ({ username }) => username).map((person) => ({
        id: person.id,
        title: person.username,
        image: person.profilePicUrl,
        person,
      }))}
      selected={picker.chosen.map(({ id }) => id)}
      onItemPress={({ person }) => picker.toggle(person)}
      emptyListTx={picker.searchText ? 'common.noResults' : 'common.listIsEmpty'}
      state={state}
      onRetry={reload}
      refreshing={isRefreshing}
      onRefresh={refresh}
    />
  )
}) as <P extends Person>(props: AddPeopleScreenProps<P>) => ReactNode

import { ObjectListScreen } from 'app/components/object-list-screen'
import { useLoad } from 'app/components/use-load'
import { goToProfileScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { compareText } from 'app/utils/compare-text'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { NotFoundScreen } from './not-found-screen'

/** Who is in a conversation, or will be in a new one. */
export const DMUsersScreen = observer(function DMUsersScreen({ route, navigation }: ScreenProps<'dmUsersScreen'>) {
  const { directMessageStore, userStatusStore, userStore } = useStores()
  const { dmContextId, newDMUsers } = route.params
  const context = directMessageStore.getContext(dmContextId)

  const members = () => {
    if (context?.users.size) return [...context.users.values()]
    if (!newDMUsers) return []
    const { id = '', username = '', profilePictureUrl } = userStore
    const toPlainRow = ({ verified: _, ...person }: (typeof newDMUsers)[number]) => person
    return [...newDMUsers.map(toPlainRow), { user_id: id, username, profilePicUrl: profilePictureUrl }]
  }
  const isOnline = (id: string) => Number(userStatusStore.getUserStatus(id)?.isOnline ?? false)
  const rows = members()
    .map((person) => ({
      id: person.user_id,
      title: person.username ?? '',
      image: person.profilePicUrl,
      verified: 'verified' in person && Boolean(person.verified),
    }))
    .sort((one, other) => isOnline(other.id) - isOnline(one.id) || compareText(one.title, other.title))
  const { isGone, state, reload } = useLoad(
    async () => (dmContextId ? directMessageStore.getDMContext(dmContextId) : undefined),
    { once: true },
  )
  const ids = rows
    .map(({ id }) => id)
    .sort()
    .join()
  useEffect(() => {
    if (ids) userStatusStore.showUsers(ids.split(','))
  }, [ids, userStatusStore])
  if (isGone) return <NotFoundScreen />

  return (
    <ObjectListScreen
      headerTx="common.members"
      goBack={navigation.goBack}
      data={rows}
      isPeopleList
      listType="goNext"
      state={state}
      onRetry={reload}
      emptyListTx="common.listIsEmpty"
      onItemPress={({ id, title, image }) =>
        goToProfileScreen(navigation, { userId: id, username: title, profilePicUrl: image })
      }
    />
  )
})

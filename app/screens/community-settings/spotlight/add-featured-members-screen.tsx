import { firstFailure } from 'app/api/result'
import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { NotFoundScreen } from '../../not-found-screen'
import { PeoplePage } from '../people-page'
import { useSettingsPage } from '../use-settings-page'
import { askForTitle } from './ask-for-title'

const marks = {
  chosen: { icon: 'checkLine', color: 'onlineGreen' },
  open: { icon: 'lonePlus', color: 'lightGrey' },
} as const

/** Members to feature in a group, each with what they are known for. */
export const AddFeaturedMembersScreen = observer(function AddFeaturedMembersScreen({
  route,
}: ScreenProps<'communityAddFeaturedMembers'>) {
  const { spotlightKey: spotlight_group } = route.params
  const { communitySettingsStore: store } = useStores()
  const { communityId, community, isGone, ...page } = useSettingsPage(async () => {
    const results = await Promise.all([store.fetchCommunityUsers(), store.fetchCommunitySpotlightUsers()])
    return firstFailure(results)
  })
  const { run, isBusy } = useTask()
  const featured = store.communitySpotlightUsers.filter((one) => one.spotlight_group === spotlight_group)

  if (isGone) return <NotFoundScreen />
  return (
    <PeoplePage
      titleTx="communityAddPeople.title"
      people={community ? store.communityUsers : []}
      chosen={featured.map(({ user_id }) => user_id)}
      marks={marks}
      role="checkbox"
      isBusy={isBusy}
      page={page}
      onPress={({ user_id }) =>
        askForTitle('communityManageMember.addMember', '', (title, refuse) => {
          if (!title) return
          const placement = { user_id, spotlight_group, order_index: 1, title }
          return run(() => store.placeInSpotlight(communityId, placement), refuse)
        })
      }
    />
  )
})

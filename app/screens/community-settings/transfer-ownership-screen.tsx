import { showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { NotFoundScreen } from '../not-found-screen'
import { PeoplePage } from './people-page'
import { SettingsRow } from './settings-row'
import { useSettingsPage } from './use-settings-page'

const marks = {
  chosen: { icon: 'check', color: 'tolvaBlue' },
  open: { icon: 'blueRing', color: 'tolvaBlue' },
} as const

/** The owner hands the community to one of its admins. */
export const TransferOwnershipScreen = observer(function TransferOwnershipScreen({
  navigation,
  route,
}: ScreenProps<'communityTransferOwnershipScreen'>) {
  const { communitySettingsStore: store } = useStores()
  const { community, isGone, ...page } = useSettingsPage(store.fetchCommunityMemberRoles)
  const { run, isBusy } = useTask()
  const [chosen, setChosen] = useState<string>()
  const candidates = store.communityMembersRoles.filter(({ role }) => role === 'owner' || role === 'admin')

  const transfer = async (userId: string) => {
    const isDone = await run(() => store.transferOwnership(route.params.communityId, userId))
    if (!isDone) setChosen(undefined)
    else if (navigation.isFocused()) navigation.goBack()
  }
  const ask = (userId: string) => {
    setChosen(userId)
    showGeneralAlert({
      titleTx: 'communitySettings.transferOwnership',
      messageTx: 'communitySettings.areYouSure',
      buttons: [
        { tx: 'common.cancel', style: 'cancel', onPress: () => setChosen(undefined) },
        { tx: 'communitySettings.transfer', style: 'destructive', onPress: () => void transfer(userId) },
      ],
    })
  }

  if (isGone) return <NotFoundScreen />
  return (
    <PeoplePage
      titleTx="communitySettings.transferOwnership"
      people={community ? candidates : []}
      chosen={[chosen ?? store.owner?.user_id]}
      marks={marks}
      role="radio"
      isBusy={isBusy}
      page={page}
      onPress={({ user_id }) => ask(user_id)}
      footer={
        community && page.state === 'done' && candidates.length === 1 ? (
          <SettingsRow
            titleTx="communitySettings.makeAdminFirst"
            onPress={() => show(navigation, 'communityManageRoles', undefined)}
          />
        ) : null
      }
    />
  )
})

import { ActionMenu } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { SpotlightUser } from 'app/models/community-settings-store/appearance-records'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import { askForTitle } from './ask-for-title'

interface MemberSettingsMenuProps {
  sheetRef: SheetRef
  communityId: string
  placement?: SpotlightUser
}

/** Changes what a featured member is known for, or takes them out of the group. */
export const MemberSettingsMenu = observer(({ sheetRef, communityId, placement }: MemberSettingsMenuProps) => {
  const { communitySettingsStore: store } = useStores()
  const { run } = useTask()
  const title = translate('communityManageMember.memberSettingsTitle', {
    username: placement?.user.username,
    title: placement?.title,
  })

  const rename = () => {
    if (!placement) return
    const { user_id, spotlight_group, order_index } = getSnapshot(placement)
    askForTitle('communityManageMember.editMember', placement.title, (entered, refuse) =>
      run(() => store.placeInSpotlight(communityId, { user_id, spotlight_group, order_index, title: entered }), refuse),
    )
  }
  const remove = () => {
    if (!placement) return
    const removed = getSnapshot(placement)
    void run(() => store.deleteUserFromSpotlightGroup(communityId, removed))
  }
  return (
    <ActionMenu
      sheetRef={sheetRef}
      snapPoints={['50%']}
      accessibilityLabel={title}
      listHeaderComponent={<HeaderRow titleText={title} />}
      menuItems={[
        {
          titleTx: 'communityManageMember.editTitle',
          rightIcon: 'grayCarrot',
          onPress: () => sheetRef.current?.dismiss(rename),
        },
        {
          titleTx: 'communityManageMember.removeMember',
          rightIcon: 'grayCarrot',
          onPress: () => sheetRef.current?.dismiss(remove),
        },
      ]}
    />
  )
})

import { ActionMenu, type ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { useTask } from 'app/dialogs/use-task'
import type { UserActivity } from 'app/models/records/user-activity'
import { useStores } from 'app/models/root-store/root-store-context'
import { copyText } from 'app/platform/sharing/clipboard'
import { observer } from 'mobx-react-lite'
import { isAlive } from 'mobx-state-tree'

interface ActivityActionMenuProps {
  /** Present it after choosing the activity. */
  sheetRef: SheetRef
  activity?: UserActivity | null
  hideMenu: () => void
  onDeleteUserActivity?: (activity: UserActivity) => void
}

export const ActivityActionMenu = observer(function ActivityActionMenu({
  sheetRef,
  activity,
  hideMenu,
  onDeleteUserActivity,
}: ActivityActionMenuProps) {
  const { mediaStore, navigationStore } = useStores()
  const { run } = useTask()

  const itemsFor = (chosen: UserActivity): ActionMenuItemType[] => {
    const { id, user_id = '', isMyObject, engagementData } = chosen
    const share_type = 'user-activity'
    const data = { user_id, activity_id: id }

    const copyLink = async () => {
      const link = await navigationStore.getUserActivityDynamicLink(user_id, id)
      if (!link || !(await copyText(link))) showGeneralAlert({ titleTx: 'alerts.dynamicLinkError' })
      hideMenu()
    }
    const removeApplause = async () => {
      hideMenu()
      showFailure(await engagementData?.deleteApplause())
      if (isAlive(chosen)) await chosen.fetchUserActivity()
    }
    const deleteActivity = async () => {
      if (!(await run(chosen.deleteUserActivity))) return
      hideMenu()
      onDeleteUserActivity?.(chosen)
    }

    const hasApplauded = Boolean(engagementData?.userApplauseCount)
    return [
      isMyObject
        ? {
            titleTx: 'common.delete',
            subTitleTx: 'activityActionMenu.deleteDesc',
            leftIcon: 'trash',
            onPress: () => void deleteActivity(),
          }
        : {
            titleTx: chosen.areNotificationsMuted ? 'common.unmute' : 'common.mute',
            leftIcon: chosen.areNotificationsMuted ? 'alert' : 'mute',
            onPress() {
              const { areNotificationsMuted, muteNotifications, unmuteNotifications } = chosen
              void (areNotificationsMuted ? unmuteNotifications() : muteNotifications()).then(showFailure)
              hideMenu()
            },
          },
      {
        titleTx: isMyObject ? 'common.share' : 'activityActionMenu.shareActivity',
        leftIcon: 'share',
        onPress() {
          hideMenu()
          void mediaStore.share({ share_type, data })
        },
      },
      {
        titleTx: isMyObject ? 'activityActionMenu.copyPostUrl' : 'activityActionMenu.copyActivityUrl',
        leftIcon: 'copy',
        onPress: () => void copyLink(),
      },
      {
        titleTx: 'activityActionMenu.removeApplause',
        leftIcon: 'minus',
        leftIconColor: hasApplauded ? 'black' : 'grey',
        disabled: !hasApplauded,
        onPress: () => void removeApplause(),
      },
    ]
  }

  return (
    <ActionMenu
      sheetRef={sheetRef}
      snapPoints={['50%']}
      menuItems={activity && isAlive(activity) ? itemsFor(activity) : []}
    />
  )
})

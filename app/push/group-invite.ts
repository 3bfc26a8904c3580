import { goToGroupScreen } from 'app/navigators/go-to'
import { groupInviteAlert } from 'app/utils/situation-alerts'
import type { NotificationPress } from './notification-kinds'

export function answerGroupInvite({ notificationData, rootStore: { groupStore }, navigation }: NotificationPress) {
  const { username = '', groupName = '', object_id: id = '', group_id: groupId = '' } = notificationData
  groupInviteAlert(username, groupName, id, groupStore, async (isAccepted) => {
    if (!isAccepted) return
    await groupStore.getUserGroups()
    goToGroupScreen(navigation, { groupId })
  })
}

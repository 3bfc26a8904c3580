import { groupInviteAlert } from 'app/dialogs/situation-alerts'
import { goToGroupScreen } from 'app/go-to'
import type { NotificationPress } from './notification-kinds'

export function answerGroupInvite({ notificationData, rootStore: { groupStore }, navigation }: NotificationPress) {
  const { username = '', groupName = '', object_id: id = '', group_id: groupId = '' } = notificationData
  const accept = (invite: string) => groupStore.acceptGroupInvite(invite, groupId)
  const answers = { acceptGroupInvite: accept, declineGroupInvite: groupStore.declineGroupInvite }
  groupInviteAlert(username, groupName, id, answers, async (isAccepted) => {
    if (!isAccepted) return
    await groupStore.getUserGroups()
    goToGroupScreen(navigation, { groupId })
  })
}

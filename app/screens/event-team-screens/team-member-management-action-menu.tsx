import type { Result } from 'app/api/result'
import { ActionMenu, type ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import type { RunTask } from 'app/dialogs/use-task'
import { goToProfileScreen } from 'app/go-to'
import type { EventTeam, EventTeamMember } from 'app/models/event-store/event-team'
import type { Stale } from 'app/models/helpers/call-api'
import { observer } from 'mobx-react-lite'

interface TeamMemberManagementActionMenuProps {
  actionSheetRef: SheetRef
  /** Called when the menu closes and after each action: the team may have changed. */
  onClose: () => void
  eventTeam?: EventTeam | null
  teamMember?: EventTeamMember
  run: RunTask
}

export const TeamMemberManagementActionMenu = observer(function TeamMemberManagementActionMenu({
  actionSheetRef,
  onClose,
  eventTeam,
  teamMember,
  run,
}: TeamMemberManagementActionMenuProps) {
  const getItems = (
    team: EventTeam,
    { user_id: userId, username, profilePicUrl, isPendingInvite }: EventTeamMember,
  ) => {
    const act = (task: (id: string) => Promise<Result | Stale>) => async () => {
      actionSheetRef.current?.dismiss()
      await run(() => task(userId))
      onClose()
    }
    const uninvite: ActionMenuItemType = {
      titleTx: 'eventTeams.uninvite',
      titleTxOptions: { username },
      subTitleTx: 'eventTeams.unInviteUser',
      leftIcon: 'removeFriend',
      onPress: act(team.uninviteEventTeamUser),
    }
    const promote: ActionMenuItemType = {
      titleTx: 'eventTeams.promoteLeader',
      subTitleTx: 'eventTeams.transferLeaderShip',
      leftIcon: 'edit',
      onPress: act(team.promoteEventTeamMember),
    }
    const remove: ActionMenuItemType = {
      titleTx: 'eventTeams.removeUsername',
      titleTxOptions: { username },
      subTitleTx: team.isTeamLocked ? 'eventTeams.teamLocked' : 'eventTeams.removeUser',
      subTitleNumberOfLines: 2,
      leftIcon: 'loneX',
      leftIconColor: 'alertRed',
      disabled: Boolean(team.isTeamLocked),
      onPress: act(team.kickEventTeamMember),
    }
    const viewProfile: ActionMenuItemType = {
      titleTx: 'eventTeams.viewProfile',
      subTitleTx: 'eventTeams.viewUserProfile',
      leftIcon: 'profile',
      onPress() {
        onClose()
        goToProfileScreen(null, { userId, username, profilePicUrl })
      },
    }
    if (isPendingInvite) return [uninvite, viewProfile]
    return team.isLeader ? [promote, remove, viewProfile] : [viewProfile]
  }

  return (
    <ActionMenu
      sheetRef={actionSheetRef}
      snapPoints={['70%']}
      showFooterGradient={false}
      onDismiss={onClose}
      menuItems={
        eventTeam && teamMember
          ? getItems(eventTeam, teamMember).map((item) => ({ ...item, rightIcon: 'grayCarrot' }))
          : []
      }
    />
  )
})

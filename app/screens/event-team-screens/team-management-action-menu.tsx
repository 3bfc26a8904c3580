import { useNavigation } from '@react-navigation/native'
import type { Result } from 'app/api/result'
import { ActionMenu, type ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { showGeneralAlert } from 'app/dialogs/alerts'
import type { RunTask } from 'app/dialogs/use-task'
import { goToNameATeamScreen, waitForNavAnim } from 'app/go-to'
import type { TxKey } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import type { EventTeam } from 'app/models/event-store/event-team'
import type { Stale } from 'app/models/helpers/call-api'
import { observer } from 'mobx-react-lite'

interface TeamManagementActionMenuProps {
  actionSheetRef: SheetRef
  onClose: () => void
  event?: Event
  eventTeam?: EventTeam | null
  run: RunTask
}

export const TeamManagementActionMenu = observer(function TeamManagementActionMenu({
  actionSheetRef,
  onClose,
  event,
  eventTeam,
  run,
}: TeamManagementActionMenuProps) {
  const navigation = useNavigation()

  /** Asks for confirmation, then closes the page once the user has left or deleted the team. */
  const confirm = (titleTx: TxKey, tx: TxKey, quit: () => Promise<Result | Stale>) => () => {
    const goOn = async () => {
      onClose()
      const isDone = await run(async () => {
        const result = await quit()
        if (result.kind === 'ok' && navigation.isFocused()) navigation.goBack()
        return result
      })
      if (!isDone && navigation.isFocused()) onClose() // reloads, as only the response may have been lost
    }
    showGeneralAlert({
      titleTx,
      buttons: [
        { tx, style: 'destructive', onPress: () => void goOn() },
        { tx: 'common.cancel', style: 'cancel' },
      ],
    })
  }

  const getItems = (entered: Event, team: EventTeam) => {
    const { id: teamId, isLeader, isTeamLocked, canLeaveTeam, canDeleteTeam } = team
    const edit: ActionMenuItemType = {
      titleTx: 'common.edit',
      subTitleTx: 'eventTeams.changeTeamName',
      leftIcon: 'edit',
      onPress() {
        onClose()
        waitForNavAnim(() => navigation.isFocused() && goToNameATeamScreen(null, { eventId: entered.id, teamId }))
      },
    }
    const leave: ActionMenuItemType = {
      titleTx: 'eventTeams.leaveTeam',
      subTitleTx: isTeamLocked ? 'eventTeams.teamLocked' : isLeader ? 'eventTeams.newTeamCaptain' : undefined,
      subTitleNumberOfLines: 2,
      leftIcon: 'minus',
      leftIconColor: isLeader ? 'grey' : 'alertRed',
      disabled: !canLeaveTeam,
      onPress: confirm('eventTeams.leaveTeamConfirm', 'common.leave', () => entered.leaveEventTeam(teamId)),
    }
    const remove: ActionMenuItemType = {
      titleTx: 'eventTeams.deleteTeam',
      subTitleTx: isTeamLocked ? 'eventTeams.teamLocked' : undefined,
      subTitleNumberOfLines: 2,
      leftIcon: 'removeFriends',
      leftIconColor: 'alertRed',
      disabled: !canDeleteTeam,
      onPress: confirm('eventTeams.deleteTeamConfirm', 'common.delete', () => entered.deleteEventTeam(teamId)),
    }
    return isLeader ? [edit, leave, remove] : [leave]
  }

  return (
    <ActionMenu
      sheetRef={actionSheetRef}
      snapPoints={['50%']}
      showFooterGradient={false}
      onDismiss={onClose}
      menuItems={
        event && eventTeam ? getItems(event, eventTeam).map((item) => ({ ...item, rightIcon: 'grayCarrot' })) : []
      }
    />
  )
})

import { ActionMenu } from 'app/components/action-menu'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { translate } from 'app/i18n/translate'
import type { Group } from 'app/models/group-store/group'
import { spacing } from 'app/theme'
import { upperFirst } from 'app/utils/text'
import { observer } from 'mobx-react-lite'

export interface ChosenMember {
  id: string
  username: string
  role: string
}

interface ChangeGroupRoleMenuProps {
  group: Group
  chosenMember: ChosenMember
  hideMenu: CloseSheet
}

/** Not a server role: removes the member, or lifts their ban. */
const KICK = 'kick'

/** Changes a member's role, removes them, or lifts a ban. An unbanned user must be invited to return. */
export const ChangeGroupRoleMenu = observer(function ChangeGroupRoleMenu({
  group,
  chosenMember: { id, username, role },
  hideMenu,
}: ChangeGroupRoleMenuProps) {
  const isBanned = role === 'banned'
  const change = async (chosen: string) =>
    showFailure(await (chosen === KICK ? group.kickGroupMember(id) : group.setGroupMemberRole(id, chosen)))
  const choose = (chosen: string) => {
    if (chosen !== 'admin') {
      hideMenu()
      return void change(chosen)
    }
    hideMenu(() =>
      showGeneralAlert({
        titleTx: 'groupDetailsManageRolesScreen.makeAdminTitle',
        titleTxOptions: { username },
        messageTx: 'groupDetailsManageRolesScreen.makeAdminMessage',
        buttons: [
          { tx: 'common.cancel', style: 'cancel' },
          { tx: 'common.continue', onPress: () => void change(chosen) },
        ],
      }),
    )
  }
  return (
    <BottomSheetScrollView contentContainerStyle={{ padding: spacing[4] }}>
      <ActionMenu
        headerText={translate('groupDetailsManageRolesScreen.currently', { username, role: upperFirst(role) })}
        defaultRightIcon="plus"
        actions={[...group.roles, KICK].map((one) => ({
          id: one,
          title: isBanned && one === KICK ? translate('useroverview.unban') : upperFirst(one),
          disabled: one === role || (isBanned && one !== KICK),
          action: () => choose(one),
        }))}
      />
    </BottomSheetScrollView>
  )
})

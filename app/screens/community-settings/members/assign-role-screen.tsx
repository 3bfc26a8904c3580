import { Screen } from 'app/components/screen'
import { ViewMoreComponent } from 'app/design-system/components/atoms/view-more-component'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { InfoSheet } from 'app/design-system/components/molecules/info-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { RadioRow, SpacerRow } from 'app/design-system/components/molecules/rows'
import { askFirst } from 'app/dialogs/alerts'
import { showModerationFailure } from 'app/dialogs/show-moderation-failure'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { ROLES_INFO } from './roles-info'

/** Gives one member another role. */
export const AssignRoleScreen = observer(function AssignRoleScreen({ route }: ScreenProps<'assignRoleScreen'>) {
  const { userId } = route.params
  const { communitySettingsStore: store } = useStores()
  const { communityId, community, isGone, state, reload } = useSettingsPage(async () => {
    const [members, roles] = await Promise.all([store.fetchCommunityMemberRoles(), store.fetchRoles()])
    return members.kind === 'ok' ? roles : members
  })
  const { run, isBusy } = useTask()
  const info = useSheetRef()
  const current = store.communityMembersRoles.find(({ user_id }) => user_id === userId)?.role
  const given = store.roles.filter((role) => role !== 'banned') // a ban is a penalty, not a role to assign

  const choose = (role: string) => {
    if (role === current) return
    askFirst({
      titleTx: 'useroverview.changeRole',
      messageTx: 'useroverview.sureChange',
      confirmTx: 'useroverview.change',
      onConfirm: async () => {
        await run(
          () => store.changeCommunityMemberRole(communityId, [{ user_id: userId, role }]),
          showModerationFailure,
        )
        await reload()
      },
    })
  }
  if (isGone) return <NotFoundScreen />
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="useroverview.assignRole" />
      {community && current && given.length ? (
        <ScrollView>
          <SpacerRow />
          <RadioRow
            sections={given.map((role) => ({ value: role, titleText: role }))}
            selectedValue={current}
            onChange={choose}
            disableTouches={isBusy}
            selectedIcon="check"
            selectedIconSize={18}
            selectedIconStyle={{ tintColor: palette.tolvaBlue }}
            unselectedIcon="blueRing"
            unselectedIconSize={18}
            unselectedIconStyle={{ tintColor: palette.tolvaBlue }}
          />
          <ViewMoreComponent
            point={translate('communityManagePeople.roles').toLowerCase()}
            onPress={() => info.current?.present()}
          />
        </ScrollView>
      ) : (
        <ListState state={state} onRetry={reload} tx="communityManagePeople.nobody" />
      )}
      <InfoSheet bottomSheetRef={info} title={translate('useroverview.memberRoles')} data={ROLES_INFO} />
    </Screen>
  )
})

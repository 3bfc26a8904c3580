import { Icon } from 'app/components/legacy/icon'
import { ObjectListScreen } from 'app/components/object-list-screen'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { goToGroupDetailsManageRolesScreen, goToInviteGroupMembersScreen, goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { ScreenProps } from 'app/navigators/routes'
import { spacing, themePalette } from 'app/theme'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useGroup } from '../group-screen/use-group'

/** The members, then those who are invited. */
export const GroupDetailsMemberListScreen = observer(function GroupDetailsMemberListScreen({
  route,
  navigation,
}: ScreenProps<'groupDetailsMemberListScreen'>) {
  const { groupId } = route.params
  const { group, notice } = useGroup(groupId)
  const [text, setText] = useState('')
  if (notice) return notice

  const invited = group?.sortedInvitedMembersArr ?? []
  const people = [
    ...(group?.sortedOnlineMembersArr ?? []),
    ...invited.map((person) => ({ ...person, subTitle: translate('common.invited') })),
  ]
  return (
    <ObjectListScreen
      isPeopleList
      listType="goNext"
      goBack={navigation.goBack}
      headerTx="groupDetailsMemberListScreen.memberListHeader"
      headerRightComponent={
        <View style={styles.buttons}>
          {group?.hasPermission('manage_group') ? (
            <PressableOpacity
              hitSlop={10}
              accessibilityLabel={translate('groupDetailsManageRolesScreen.manageRolesHeader')}
              onPress={() => goToGroupDetailsManageRolesScreen(navigation, { groupId })}
            >
              <Icon icon="gear" size={25} color={themePalette.tolvaBlue} />
            </PressableOpacity>
          ) : null}
          {group?.hasPermission('invite_to_group') ? (
            <PressableOpacity
              hitSlop={10}
              accessibilityLabel={translate('inviteGroupMembersScreen.inviteMembers')}
              onPress={() => goToInviteGroupMembersScreen(navigation, { groupID: groupId })}
            >
              <Icon icon="plusBlue" size={25} />
            </PressableOpacity>
          ) : null}
        </View>
      }
      onSearch={setText}
      data={people.filter(({ title }) => includesText(title, text))}
      state={group?.stateOf('members') ?? 'pending'}
      onRetry={() => void group?.getGroupMembers()}
      onItemPress={({ id, title, image }) =>
        goToProfileScreen(navigation, { userId: id, username: title, profilePicUrl: image })
      }
      emptyListTx="groupDetailsMemberListScreen.noMembers"
    />
  )
})

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: spacing[4] } })

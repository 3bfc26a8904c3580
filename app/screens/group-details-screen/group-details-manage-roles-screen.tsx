import { Button } from 'app/components/legacy/button'
import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { ObjectListItem } from 'app/components/object-list-item'
import { ObjectListScreen } from 'app/components/object-list-screen'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { spacing, themePalette } from 'app/theme'
import { includesText, upperFirst } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useGroup } from '../group-screen/use-group'
import { ChangeGroupRoleMenu, type ChosenMember } from './change-group-role-menu'
import { describeRoles } from './describe-roles'
import { FilterGroupRoleMenu } from './filter-group-role-menu'

/** Everybody with their roles, also those who are banned. */
export const GroupDetailsManageRolesScreen = observer(function GroupDetailsManageRolesScreen({
  route,
  navigation,
}: ScreenProps<'groupDetailsManageRolesScreen'>) {
  const { group, notice } = useGroup(route.params.groupId)
  const { userStore } = useStores()
  const [text, setText] = useState('')
  const [chosen, setChosen] = useState<ChosenMember>()
  const roleSheet = useSheetRef()
  const filterSheet = useSheetRef()

  // Each visit starts with all roles selected.
  const hasRoles = Boolean(group?.roles.length)
  useEffect(() => group?.setFilteredRoles(group.roles), [group, hasRoles])
  if (notice) return notice

  // Until the roles have loaded, only the owner would be listed.
  const [missing] = (['roles', 'member roles'] as const).filter((part) => group?.stateOf(part) !== 'done')
  const people = (missing ? [] : (group?.sortedMemberRolesArr ?? [])).filter(
    ({ title, role }) => (role === 'owner' || group?.filteredRoles.includes(role)) && includesText(title, text),
  )
  const openRoles = (member: ChosenMember) => {
    setChosen(member)
    roleSheet.current?.present()
  }
  return (
    <>
      <ObjectListScreen
        goBack={navigation.goBack}
        headerTx="groupDetailsManageRolesScreen.manageRolesHeader"
        onSearch={setText}
        subheaderComponent={
          <View style={styles.filter}>
            <Button preset="basic" onPress={() => filterSheet.current?.present()} style={styles.roles}>
              <Text tx="groupDetailsManageRolesScreen.roles" weight="600" size={14} color={themePalette.black} />
              <Icon icon="back" size={12} color="black" style={styles.down} />
            </Button>
            {group && hasRoles ? (
              <Text
                text={describeRoles(group.filteredRoles, group.roles)}
                size={14}
                numberOfLines={1}
                color={themePalette.tolvaBlue}
                style={styles.summary}
              />
            ) : null}
          </View>
        }
        data={people}
        state={missing ? (group?.stateOf(missing) ?? 'pending') : 'done'}
        onRetry={() => void group?.fetchDataForGroupScreen()}
        emptyListTx="groupDetailsManageRolesScreen.noMembers"
        customRenderItem={({ id, title, image, isOnline, role }) => {
          const isFixed = role === 'owner' || id === userStore.id
          return (
            <ObjectListItem
              item={{ title, iconSource: image, isOnline, showStatus: isOnline }}
              disabled
              rightElement={
                <Button
                  preset="transparent"
                  text={upperFirst(role)}
                  accessibilityLabel={`${title}: ${upperFirst(role)}`}
                  disabled={isFixed}
                  onPress={() => openRoles({ id, username: title, role })}
                  style={[styles.role, isFixed && styles.fixed]}
                  textStyle={styles.roleText}
                />
              }
            />
          )
        }}
      />
      <BottomSheet
        sheetRef={roleSheet}
        snapPoints={['50%']}
        accessibilityLabel={translate('groupDetailsManageRolesScreen.manageRolesHeader')}
      >
        {group && chosen ? (
          <ChangeGroupRoleMenu
            group={group}
            chosenMember={chosen}
            hideMenu={(then) => roleSheet.current?.dismiss(then)}
          />
        ) : null}
      </BottomSheet>
      <BottomSheet
        sheetRef={filterSheet}
        snapPoints={['40%']}
        accessibilityLabel={translate('groupDetailsManageRolesScreen.selectRoles')}
      >
        {group ? <FilterGroupRoleMenu group={group} /> : null}
      </BottomSheet>
    </>
  )
})

const styles = StyleSheet.create({
  filter: { flexDirection: 'row', alignItems: 'center', gap: spacing[3], paddingHorizontal: spacing[4] },
  roles: { flexDirection: 'row', alignItems: 'center', gap: spacing[1], paddingVertical: spacing[2] },
  down: { transform: [{ rotate: '270deg' }] },
  summary: { flex: 1 },
  role: {
    minWidth: 110,
    height: 'auto',
    minHeight: 30,
    borderWidth: 2,
    borderRadius: 8,
  },
  /** On wide screens, the preset's line height would exceed the button's minimum height. */
  roleText: { lineHeight: 21 },
  fixed: { opacity: 0.5 },
})

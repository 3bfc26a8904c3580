import { Screen } from 'app/components/screen'
import { Icon } from 'app/design-system/components/atoms/icon'
import { List } from 'app/design-system/components/atoms/list'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { UserRow } from 'app/design-system/components/molecules/rows'
import { show } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { isNamed, UserSearch } from '../user-search'
import { RolesFilterMenu } from './roles-filter-menu'
import { useFilterLabel } from './use-filter-label'

/** Everybody in a community with their role, also those who were banned. */
export const ManagePeopleScreen = observer(function ManagePeopleScreen({
  navigation,
}: ScreenProps<'communityManageRoles'>) {
  const { communitySettingsStore: store, userStore } = useStores()
  const { communityId, community, isGone, state, reload } = useSettingsPage(() => {
    void store.fetchRoles()
    return store.fetchCommunityMemberRoles()
  })
  const [search, setSearch] = useState('')
  const filter = useSheetRef()
  const label = useFilterLabel()
  const { selectedRolesFilter, communityMembersRoles } = store
  const shown = communityMembersRoles.filter(
    ({ role, username }) =>
      (!selectedRolesFilter.length || selectedRolesFilter.includes(role)) && isNamed(search, [username]),
  )
  if (isGone) return <NotFoundScreen />
  const mayAdd = community && store.checkCommunityPermissions('manage_community')
  return (
    <Screen>
      <NavigationBar
        leftPreset="back_button"
        titleTx="communitySettings.members"
        backgroundColor="white"
        rightTx={mayAdd ? 'common.add' : undefined}
        onRightPress={mayAdd ? () => show(navigation, 'communityAddUsers', undefined) : undefined}
      />
      <UserSearch onChangeText={setSearch} />
      <PressableOpacity onPress={() => filter.current?.present()} accessibilityRole="button" style={styles.filter}>
        <Text tx="communityManagePeople.roles" fontPreset="SUBBODY_MEDIUM" />
        <Icon icon="downCarrot" size={12} />
        <Text text={label} fontPreset="SUBBODY_BOOK" color="tolvaBlue" numberOfLines={1} style={styles.label} />
      </PressableOpacity>
      <List
        data={shown}
        keyExtractor={({ user_id }) => user_id}
        renderItem={({ item: { user_id, username, role, profilePicUrl } }) => (
          <UserRow
            title={username}
            subTitle={role}
            subTitleColor="darkGrey"
            avatar={profilePicUrl}
            onPressButton={
              role === 'owner' || user_id === userStore.id
                ? undefined
                : () => show(navigation, 'userOverview', { userId: user_id, communityId })
            }
          />
        )}
        ListEmptyComponent={
          <ListState
            state={communityMembersRoles.length ? 'done' : state}
            onRetry={reload}
            tx="communityManagePeople.nobody"
          />
        }
        keyboardShouldPersistTaps="handled"
      />
      <RolesFilterMenu sheetRef={filter} />
    </Screen>
  )
})

const styles = StyleSheet.create({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(12),
  },
  label: { flex: 1, marginLeft: moderateScale(6) },
})

import { Screen } from 'app/components/screen'
import { SearchBar } from 'app/components/search-bar'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { List } from 'app/design-system/components/atoms/list'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { Panel } from 'app/design-system/components/molecules/panel'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { showGeneralAlert } from 'app/utils/alerts'
import { useTask } from 'app/utils/use-task'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSettingsPage } from './community-settings/use-settings-page'
import { NotFoundScreen } from './not-found-screen'

/** The owner hands the community to one of its admins. */
export const TransferOwnershipScreen = observer(function TransferOwnershipScreen({
  navigation,
  route,
}: ScreenProps<'communityTransferOwnershipScreen'>) {
  const { communitySettingsStore: store } = useStores()
  const { community, isGone, state, reload } = useSettingsPage(store.fetchCommunityMemberRoles)
  const { run, isBusy } = useTask()
  const [search, setSearch] = useState('')
  const [chosen, setChosen] = useState<string>()
  const { bottom } = useSafeAreaInsets()
  const selected = chosen ?? store.owner?.user_id

  const wanted = search.trim() ? search.toLowerCase() : ''
  const candidates = community
    ? store.communityMembersRoles.filter(
        ({ role, username }) => ['owner', 'admin'].includes(role) && username.toLowerCase().includes(wanted),
      )
    : []

  const transfer = async (userId: string) => {
    const isDone = await run(() => store.transferOwnership(route.params.communityId, userId))
    if (!isDone) setChosen(undefined)
    else if (navigation.isFocused()) navigation.goBack()
  }
  const ask = (userId: string) => {
    setChosen(userId)
    showGeneralAlert({
      titleTx: 'communitySettings.transferOwnership',
      messageTx: 'communitySettings.areYouSure',
      buttons: [
        { tx: 'common.cancel', style: 'cancel', onPress: () => setChosen(undefined) },
        { tx: 'communitySettings.transfer', style: 'destructive', onPress: () => void transfer(userId) },
      ],
    })
  }

  if (isGone) return <NotFoundScreen />
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar backgroundColor="white" leftPreset="back_button" titleTx="communitySettings.transferOwnership" />
      <SearchBar
        onChangeText={setSearch}
        placeholder={translate('inviteFriends.searchUsers')}
        containerStyle={styles.search}
      />
      <List
        data={candidates}
        extraData={[selected, isBusy]}
        keyExtractor={({ user_id }) => user_id}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        refreshing={state === 'pending' && candidates.length > 0}
        onRefresh={reload}
        ListEmptyComponent={<ListState state={state} onRetry={reload} tx="common.noResults" />}
        renderItem={({ item: { user_id, username, role, profilePicUrl } }) => (
          <Panel
            onPress={isBusy ? undefined : () => ask(user_id)}
            accessibilityRole="radio"
            aria-checked={user_id === selected}
            leftComponent={<UserAvatar size={42} source={{ uri: profilePicUrl }} username={username} />}
            titleText={username}
            subTitleText={role}
            rightIcon={user_id === selected ? 'check' : 'blueRing'}
            rightIconSize={20}
            rightIconStyle={{ tintColor: palette.tolvaBlue }}
          />
        )}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({ search: { padding: moderateScale(20), paddingTop: moderateScale(8) } })

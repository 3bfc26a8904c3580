import { DismissKeyboard, Screen } from 'app/components/screen'
import { Headline } from 'app/design-system/components/atoms/headline'
import { useSearchedList } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { FillInput } from 'app/design-system/components/molecules/inputs'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { LoadingView } from 'app/design-system/components/screen-layout'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { styles } from './add-friends-screen.styles'
import { FoundUsers } from './found-users'
import { InvitationChoices } from './invitation-choices'
import { useUserSearch } from './use-user-search'

/** Finds users by name, and sends invitations to others. */
export const AddFriendsScreen = observer(function AddFriendsScreen({ navigation }: ScreenProps<'addFriendsScreen'>) {
  const { discoverStore, friendsStore } = useStores()
  const { text, isAsked, change, loadMore, isSearching, hasFailed } = useUserSearch()
  const { list, search } = useSearchedList(change, discoverStore.searchedUsers.length)

  useEffect(() => friendsStore.fetchFriendData(), [friendsStore])

  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar leftPreset="back_button" backgroundColor="white" />
      <DismissKeyboard style={styles.head}>
        <Headline>
          <Text tx="addFriends.addFriendsOnTolva" fontPreset="CALLOUT_BOLD" color="tolvaBlue" textAlign="center" />
        </Headline>
        <Text tx="addFriends.searchForFriends" fontPreset="SUBBODY_BOOK" textAlign="center" />
      </DismissKeyboard>
      <FillInput
        value={text}
        onChangeText={search}
        placeholderTx="addFriends.searchUsersTolva"
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="search"
        onSubmitEditing={() => hasFailed && search(text)}
        containerStyle={styles.search}
      />
      {isAsked ? (
        hasFailed ? (
          <ListState state="error" onRetry={() => search(text)} />
        ) : (
          <LoadingView flex={1} loading={isSearching} fadeOutDuration={0}>
            <FoundUsers ref={list} isSearching={isSearching} onEndReached={loadMore} />
          </LoadingView>
        )
      ) : (
        <InvitationChoices navigation={navigation} />
      )}
    </Screen>
  )
})

import { List, type ListHandle } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListEnd } from 'app/design-system/components/molecules/list-state'
import { AddFriendRow } from 'app/design-system/components/organisms/add-friend-row'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import type { Ref } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { styles } from './add-friends-screen.styles'

interface FoundUsersProps {
  ref: Ref<ListHandle>
  isSearching: boolean
  onEndReached: () => void
}

export const FoundUsers = observer(function FoundUsers({ ref, isSearching, onEndReached }: FoundUsersProps) {
  const { discoverStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  return (
    <List
      ref={ref}
      keepsPlace={false}
      data={getSnapshot(discoverStore.searchedUsers)}
      keyExtractor={({ id }, index) => id || String(index)}
      renderItem={({ item: { id, username, profilePicUrl, verified } }) => (
        <AddFriendRow
          key={id}
          id={id ?? ''}
          username={username ?? ''}
          profilePicUrl={profilePicUrl}
          verified={verified}
          source="add-friends"
        />
      )}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: bottom }}
      ListEmptyComponent={
        isSearching ? null : (
          <Text
            tx="addFriends.nothingFound"
            fontPreset="SUBBODY_BOOK"
            color="darkGrey"
            textAlign="center"
            style={styles.empty}
          />
        )
      }
      ListFooterComponent={<ListEnd state={discoverStore.searches.PEOPLE.pages.state} onRetry={onEndReached} />}
    />
  )
})

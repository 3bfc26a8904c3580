import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { SearchHistoryRow } from './search-history-row'

export const SearchHistory = observer(function SearchHistory() {
  const { discoverStore } = useStores()
  return (
    // Otherwise a press would blur the field, which would close the search bar.
    <View {...keepFocus} style={styles.page}>
      <List
        data={discoverStore.searchHistory.slice()}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <SearchHistoryRow key={item.id} searchObject={item} />}
        keyboardShouldPersistTaps="always"
        ListHeaderComponent={
          <Text
            tx="discoverScreen.recentSearches"
            fontPreset="SMALL_MEDIUM"
            color="grey"
            accessibilityRole="header"
            style={styles.title}
          />
        }
        ListEmptyComponent={
          <ListState state={discoverStore.searchHistoryState} onRetry={() => void discoverStore.getUserSearchHistory()}>
            <View style={styles.empty}>
              <Text tx="discoverScreen.nothingToSee" fontPreset="BODY_MEDIUM" textAlign="center" />
              <Text
                tx="discoverScreen.getStartedBySearching"
                fontPreset="SUBBODY_BOOK"
                color="grey"
                textAlign="center"
              />
            </View>
          </ListState>
        }
      />
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(16), paddingBottom: moderateScale(8) },
  empty: { gap: moderateScale(8), paddingHorizontal: moderateScale(30), paddingTop: moderateScale(120) },
})

import { PostFeed } from 'app/components/post-feed'
import { OVERLAY_SPACE } from 'app/components/screen'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListEnd, ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { useAnnouncedCount } from 'app/platform/accessibility/use-announced-count'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllResults } from './all-results'
import { DiscoverScreenContext } from './discover-screen-context'
import { SearchPills } from './search-pills'
import { foundIn, ResultRow, type RowKind } from './search-result-rows'
import { useSearchState } from './use-search-state'

export function SearchResults() {
  const { searchPill, searchText } = use(DiscoverScreenContext)
  const text = searchText.trim()
  return (
    <View style={styles.page}>
      <SearchPills />
      {searchPill === 'ALL' ? (
        <AllResults key={text} text={text} />
      ) : searchPill === 'MEDIA' ? (
        <FoundPosts key={text} text={text} />
      ) : (
        <FoundRows key={`${searchPill} ${text}`} kind={searchPill} text={text} />
      )}
    </View>
  )
}

/** All people, events or communities that were found. */
const FoundRows = observer(function FoundRows({ kind, text }: { kind: RowKind; text: string }) {
  const { searches } = useStores().discoverStore
  const search = searches[kind]
  const { state, retry } = useSearchState(kind, text)
  useAnnouncedCount(state === 'done' ? search.found.length : 0, text)
  return (
    <List
      data={state === 'done' ? foundIn(searches, kind) : []}
      keyExtractor={({ id }, index) => id || String(index)}
      renderItem={({ item }) => <ResultRow item={item} />}
      onEndReached={() => {
        if (state === 'done' && !search.pages.hasFailed) void search.search()
      }}
      onEndReachedThreshold={2}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={
        <ListState state={state} onRetry={retry}>
          <NothingFound kind={kind} text={text} />
        </ListState>
      }
      ListFooterComponent={
        search.found.length ? <ListEnd state={search.pages.state} onRetry={() => void search.search()} /> : null
      }
      contentContainerStyle={styles.content}
    />
  )
})

const FoundPosts = observer(function FoundPosts({ text }: { text: string }) {
  const search = useStores().discoverStore.searches.MEDIA
  const state = search.stateFor(text)
  return (
    <PostFeed
      shownIn={{}}
      inCollapsibleTabView={false}
      keyboardShouldPersistTaps="handled"
      feedData={state === 'done' ? search.found : []}
      isLoading={state === 'pending' || Boolean(search.pages.isLoading)}
      hasFailed={search.text === text && search.pages.hasFailed}
      isEndOfFeed={Boolean(search.pages.isEndOfFeed)}
      fetchFeedContent={() => search.search(search.found.length ? undefined : text)}
      emptyComponent={<NothingFound kind="MEDIA" text={text} />}
      contentContainerStyle={styles.content}
    />
  )
})

const NothingFound = ({ kind, text }: { kind: RowKind | 'MEDIA'; text: string }) => (
  <Announcement style={styles.nothing}>
    <Text
      tx={`discoverScreen.noResults-${kind}`}
      txOptions={{ text }}
      fontPreset="SUBBODY_BOOK"
      color="grey"
      textAlign="center"
    />
  </Announcement>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: moderateScale(6), paddingBottom: OVERLAY_SPACE },
  nothing: { padding: moderateScale(30) },
})

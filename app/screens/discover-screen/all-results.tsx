import { PostFeed } from 'app/components/post-feed'
import { OVERLAY_SPACE } from 'app/components/screen'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { ListEnd, ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { useAnnouncedCount } from 'app/platform/accessibility/use-announced-count'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/load-state'
import { observer } from 'mobx-react-lite'
import { use, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DiscoverScreenContext, type SearchKind, searchKinds, titleForSearchPill } from './discover-screen-context'
import { foundIn, ResultRow, type RowKind } from './search-result-rows'
import { useSearchState } from './use-search-state'

const SHOWN: Record<SearchKind, number> = { PEOPLE: 5, COMMUNITIES: 5, EVENTS: 3, MEDIA: 3 }

/**
 * The first results of every kind. A section waits for those above it, so that nothing moves under the finger.
 */
export const AllResults = observer(function AllResults({ text }: { text: string }) {
  const { searches } = useStores().discoverStore
  const results = {
    PEOPLE: useSearchState('PEOPLE', text),
    COMMUNITIES: useSearchState('COMMUNITIES', text),
    EVENTS: useSearchState('EVENTS', text),
    MEDIA: useSearchState('MEDIA', text),
  }
  const states = searchKinds.map((kind) => results[kind].state)
  const retry = () => {
    for (const { state, retry } of Object.values(results)) if (state === 'error') retry()
  }
  const answered = states.includes('pending') ? states.indexOf('pending') : states.length
  /** The number of sections shown so far. Retrying one doesn't hide those below it. */
  const [drawn, setDrawn] = useState(answered)
  if (answered > drawn) setDrawn(answered)
  const ready = searchKinds.slice(0, Math.max(answered, drawn))
  const isComplete = ready.length === states.length

  useAnnouncedCount(isComplete ? searchKinds.reduce((sum, kind) => sum + searches[kind].found.length, 0) : 0, text)

  if (states.every((state) => state === 'error')) return <ListState state="error" onRetry={retry} />
  if (states.every((state, place) => state === 'done' && !searches[searchKinds[place] ?? 'MEDIA'].found.length))
    return <NoMatch />
  return (
    <PostFeed
      shownIn={{}}
      inCollapsibleTabView={false}
      keyboardShouldPersistTaps="handled"
      feedData={isComplete && searches.MEDIA.text === text ? searches.MEDIA.found.slice(0, SHOWN.MEDIA) : []}
      isEndOfFeed
      endOfFeedComponent={<SeeAll kind="MEDIA" />}
      emptyComponent={isComplete ? <View /> : <ListEnd state="pending" onRetry={retry} />}
      contentContainerStyle={styles.content}
      topContent={
        <View>
          {ready.map((kind) => (
            <Section key={kind} kind={kind} state={results[kind].state} onRetry={retry} />
          ))}
        </View>
      }
    />
  )
})

/** Hidden if nothing was found. Posts have no rows here, as they follow in the feed. */
const Section = observer(({ kind, state, onRetry }: { kind: SearchKind; state: LoadState; onRetry: () => void }) => {
  const search = useStores().discoverStore.searches[kind]
  if (!search.found.length && state === 'done') return null
  return (
    <>
      <Text
        tx={titleForSearchPill[kind]}
        fontPreset="SMALL_MEDIUM"
        color="grey"
        accessibilityRole="header"
        style={styles.title}
      />
      {kind === 'MEDIA' || state !== 'done' ? null : <Rows kind={kind} />}
      {state === 'done' ? null : <ListEnd state={state} onRetry={onRetry} />}
    </>
  )
})

const Rows = observer(({ kind }: { kind: RowKind }) => {
  const { searches } = useStores().discoverStore
  return (
    <>
      {foundIn(searches, kind)
        .slice(0, SHOWN[kind])
        .map((item) => (
          <ResultRow key={item.id} item={item} />
        ))}
      <SeeAll kind={kind} />
    </>
  )
})

const SeeAll = observer(({ kind }: { kind: SearchKind }) => {
  const { setSearchPill } = use(DiscoverScreenContext)
  const count = useStores().discoverStore.searches[kind].pages.totalCount ?? 0
  if (count <= SHOWN[kind]) return null
  return (
    <TextButton
      tx={`discoverScreen.seeAllCount-${kind}`}
      txOptions={{ count }}
      hitSlop={20}
      onPress={() => setSearchPill(kind)}
      style={styles.seeAll}
    />
  )
})

const NoMatch = () => (
  <Announcement style={styles.nothing}>
    <Text tx="discoverScreen.weDidntFind" fontPreset="BODY_MEDIUM" textAlign="center" />
    <Text tx="discoverScreen.trySomethingElse" fontPreset="SUBBODY_BOOK" color="grey" textAlign="center" />
  </Announcement>
)

const styles = StyleSheet.create({
  content: { paddingBottom: OVERLAY_SPACE },
  title: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(14), paddingBottom: moderateScale(6) },
  seeAll: { alignSelf: 'center', padding: moderateScale(8) },
  nothing: { gap: moderateScale(8), padding: moderateScale(30), paddingTop: moderateScale(80) },
})

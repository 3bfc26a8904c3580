import type { GroupResultMemberRecord } from 'app/api/records/event-results'
import {
  actionNameOf,
  EventLeaderboardMyResults,
  findGroup,
  MemberRow,
  MembersHeader,
  orderByPlace,
} from 'app/components/event-leaderboard'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { List, useSearchedList } from 'app/design-system/components/atoms/list'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useAnnouncedCount } from 'app/platform/accessibility/use-announced-count'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

const nobody: readonly GroupResultMemberRecord[] = []

/** Everybody of one group in a leaderboard, thousands if need be. */
export const EventResultsAllMembersScreen = observer(function EventResultsAllMembersScreen({
  route,
  navigation,
}: ScreenProps<'eventResultsAllMembersScreen'>) {
  const { eventId, groupId } = route.params
  const { eventStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const event = eventStore.getEvent(eventId)
  const { structure, group } = findGroup(event?.leaderboardStructures ?? [], groupId) ?? {}
  const [text, setText] = useState('')
  const { list, search } = useSearchedList(setText)

  const members = group?.members ?? nobody
  const { state, reload, isRefreshing, refresh } = useLoad(
    async () => {
      const answer = await eventStore.fetchEvent(eventId)
      return eventStore.getEvent(eventId)?.fetchResults() ?? answer
    },
    { once: true },
  )
  const ordered = useMemo(() => orderByPlace(members), [members])
  const found = useMemo(
    () =>
      ordered.filter(({ username, gameName }) => [username, gameName ?? ''].some((name) => includesText(name, text))),
    [ordered, text],
  )
  useAnnouncedCount(found.length, text)
  return (
    <Screen statusBarColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" onLeftPress={navigation.goBack} titleText={group?.groupName ?? ''} />
      <GeneralInput
        placeholderTx="socialSideBar.searchBarPlaceholder"
        shortPlaceholderTx="common.search"
        onChangeText={search}
        returnKeyType="search"
        autoCorrect={false}
        containerStyle={styles.search}
      />
      {structure ? (
        <>
          <EventLeaderboardMyResults structure={structure} />
          <MembersHeader actionType={actionNameOf(structure)} />
        </>
      ) : null}
      <List
        ref={list}
        data={found}
        keyExtractor={({ user_id }) => user_id}
        renderItem={({ item }) => <MemberRow member={item} />}
        keepsPlace={false}
        refreshing={isRefreshing}
        onRefresh={refresh}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        ListEmptyComponent={
          <ListState
            state={members.length ? 'done' : state}
            onRetry={reload}
            tx={text ? 'common.noResults' : 'common.listIsEmpty'}
          />
        }
      />
    </Screen>
  )
})

const styles = StyleSheet.create({ search: { margin: moderateScale(15) } })

import type { UserMatchRecord } from 'app/api/records/match-stats'
import { Text } from 'app/components/legacy/text'
import { usePullLoader } from 'app/components/use-pull-loader'
import { BottomSheetFlatList } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { generalErrorAlert } from 'app/dialogs/alerts'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { spacing } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { LobbyMemberCell } from './lobby-member-cell'
import { MatchHistoryCell } from './match-history-cell'
import { InvitedPersonRow } from './person-row'

interface Props {
  close(): void
  onPressPerson(person: LobbyPerson): void
}

/** The lobby's members, and their match history below. */
export const LobbyRows = observer(({ close, onPressPerson }: Props) => {
  const { lobbyStore, userStore } = useStores()
  const [isLoading, setIsLoading] = useState(false)
  const load = useCallback(async () => {
    setIsLoading(true)
    await lobbyStore.getCurrentLobby()
    setIsLoading(false)
  }, [lobbyStore])
  useEffect(() => {
    if (lobbyStore.isInLobby) void load()
  }, [lobbyStore, load])
  const { isRefreshing, refresh } = usePullLoader(isLoading, async () => {
    await load()
    if (!lobbyStore.isLobbyKnown) generalErrorAlert()
  })

  const people = lobbyStore.lobbyMembersRequestsList.map((person) => {
    const show = () => onPressPerson(person)
    return person.isRequest ? (
      <InvitedPersonRow key={`invited ${person.user_id}`} person={person} disabled={isLoading} onPress={show} />
    ) : (
      <LobbyMemberCell
        key={person.user_id}
        member={person}
        onPress={person.user_id === userStore.id ? undefined : show}
      />
    )
  })
  return (
    <BottomSheetFlatList
      data={lobbyStore.lobbyHistoryData}
      keyExtractor={({ matchId }: UserMatchRecord) => String(matchId)}
      renderItem={({ item }) => <MatchHistoryCell item={item} close={close} />}
      ListHeaderComponent={
        <>
          {people}
          {lobbyStore.hasLobbyHistory ? (
            <Text tx="common.history" preset="text" weight="bold" style={styles.history} />
          ) : null}
        </>
      }
      refreshing={isRefreshing}
      onRefresh={() => void refresh()}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  )
})

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing[5], paddingBottom: spacing[5] },
  history: { marginTop: spacing[5], marginBottom: spacing[3] },
})

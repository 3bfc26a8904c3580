import { useIsFocused } from '@react-navigation/native'
import { Button } from 'app/components/legacy/button'
import { Header } from 'app/components/legacy/header'
import { Text } from 'app/components/legacy/text'
import { ObjectListItem } from 'app/components/object-list-item'
import { Screen } from 'app/components/screen'
import { Headline } from 'app/design-system/components/atoms/headline'
import { goToTabs } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { LFGMemberEvent } from 'app/models/records/lfg-event'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { cancelSearch } from 'app/screens/lfg-sheet/cancel-search'
import { type WithLookingForGroup, withLookingForGroup } from 'app/screens/lfg-sheet/looking-for-group-provider'
import { type WithLobbyDetails, withLobbyDetails } from 'app/screens/lobby-sheet/lobby-details-provider'
import { Crown } from 'app/screens/lobby-sheet/person-row'
import { themePalette } from 'app/theme'
import { upperFirst } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { styles } from './group-screens.styles'

/** Statuses before the search starts. */
const CHOOSING = ['pending-role', 'waiting-lobby-roles', 'pending-lobby-accept']

type Props = ScreenProps<'waitingForOthersScreen'> & WithLobbyDetails & WithLookingForGroup

/** Until every member of the lobby has chosen what to play, its search doesn't start. */
export const WaitForOthersScreen = withLobbyDetails(
  withLookingForGroup(
    observer(({ navigation, showLobbyDetails, showLfg }: Props) => {
      const stores = useStores()
      const { lfgStore, lobbyStore } = stores
      const { cancelling, currentLFGEvent, isCancelled } = lfgStore
      const status = currentLFGEvent?.status

      useEffect(() => void lfgStore.refreshCurrentLFGEvent(), [lfgStore])
      const isOver = !currentLFGEvent || isCancelled
      // Users who have opened another page stay there.
      const isFocused = useIsFocused()
      useEffect(() => {
        if (isOver && isFocused) navigation.goBack()
      }, [isOver, isFocused, navigation])
      useEffect(() => {
        if (!status || isOver || !isFocused || CHOOSING.includes(status)) return
        goToTabs(navigation)
        showLfg()
      }, [status, isOver, isFocused, navigation, showLfg])

      return (
        <Screen>
          <Header leftIcon="back" onLeftPress={navigation.goBack} />
          <View style={[styles.head, own.head]}>
            <Headline>
              <Text preset="title" tx="waitForOthers.title" size={25} align="center" />
            </Headline>
            <Text preset="text" tx="waitForOthers.description" align="center" />
          </View>
          <ScrollView style={styles.list}>
            {lobbyStore.lobby
              ? currentLFGEvent?.matchup?.lfgEvents?.map((event) => (
                  <MemberRow
                    key={event.id}
                    event={event}
                    isLeader={event.lead_user_id === lobbyStore.lobby?.lead_user_id}
                  />
                ))
              : null}
          </ScrollView>
          <View style={styles.buttons}>
            <Button tx="waitForOthers.viewCurrentLobby" onPress={() => showLobbyDetails()} style={styles.button} />
            <Button
              preset="transparent"
              tx="waitForOthers.cancelLfg"
              disabled={cancelling}
              loading={cancelling}
              onPress={() => cancelSearch(stores)}
              style={[styles.button, own.cancel]}
              textStyle={own.cancelText}
            />
          </View>
        </Screen>
      )
    }),
  ),
)

const describe = ({ status, game_preferences }: LFGMemberEvent) => {
  if (status === 'pending-role') return `${translate('waitForOthers.selectingAgents')}...`
  if (status === 'pending-lobby-accept') return `${translate('waitForOthers.inviteSent')}...`
  if (status !== 'waiting-lobby-roles') return undefined
  const { characters, roles } = game_preferences
  return (characters?.length ? characters : roles).map(upperFirst).join(', ')
}

const MemberRow = observer(({ event, isLeader }: { event: LFGMemberEvent; isLeader: boolean }) => (
  <ObjectListItem
    item={{
      title: event.lead_user?.username,
      subTitle: describe(event),
      iconSource: event.lead_user?.profilePicUrl,
    }}
    titleTextStyle={{ color: themePalette.black }}
    userSelected={event.status === 'waiting-lobby-roles'}
    rightIcon=""
    rightElement={isLeader ? <Crown /> : undefined}
    containerStyle={event.status === 'pending-lobby-accept' && own.invited}
  />
))

const own = StyleSheet.create({
  /** The header already takes up some of the height. */
  head: { minHeight: 0 },
  cancel: { borderRadius: 24, borderWidth: 2, borderColor: themePalette.tomato },
  cancelText: { color: themePalette.tomato },
  invited: { opacity: 0.5 },
})

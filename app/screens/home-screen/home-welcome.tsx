import { useLobbyEntry } from 'app/components/use-lobby-entry'
import { Button } from 'app/design-system/components/atoms/button'
import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToAddFriendsScreen } from 'app/navigators/go-to'
import { show } from 'app/navigators/go-to/steps'
import type { ScreenProps } from 'app/navigators/routes'
import { lobbyChatting } from 'app/screens/shared-assets'
import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { ActiveLobbies } from './active-lobbies'
import { styles } from './home-welcome.styles'

/** The empty state of the home screen, with suggestions. */
export const HomeWelcome = observer(function HomeWelcome({
  navigation,
}: {
  navigation: ScreenProps<'homeScreen'>['navigation']
}) {
  const { friendsStore, lobbyStore, userStore } = useStores()
  const { enterLobby, sheet } = useLobbyEntry()
  const hasNobodyToInvite = friendsStore.friendsState === 'done' && !friendsStore.hasFriends && !lobbyStore.isInLobby
  const addFriends = () => goToAddFriendsScreen(navigation)
  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <Image source={lobbyChatting} withAspectRatio style={styles.picture} />
        <Text
          tx="homeScreen.greeting"
          txOptions={{ name: userStore.first_name || userStore.username }}
          fontPreset="CALLOUT_BOLD"
          textAlign="center"
        />
        <Text tx="homeScreen.greetingText" fontPreset="SMALL_BOOK" color="darkGrey" textAlign="center" />
        <Button
          tx="homeScreen.gatherFriends"
          theme="primary_tolva_blue"
          style={styles.button}
          onPress={hasNobodyToInvite ? addFriends : enterLobby}
        />
      </View>
      <ActiveLobbies />
      <View style={styles.tiles}>
        <Tile
          icon="people"
          color="lightBlue"
          tx="homeScreen.addFriends"
          textTx="homeScreen.addFriendsText"
          onPress={addFriends}
        />
        <Tile
          icon="speechEmpty"
          color="notifyOrange"
          tx="homeScreen.sendFeedback"
          textTx="homeScreen.sendFeedbackText"
          onPress={() => show(navigation, 'settingsStack', { screen: 'submitFeedbackScreen', initial: false })}
        />
      </View>
      {sheet}
    </ScrollView>
  )
})

type TileProps = {
  icon: IconKey
  color: 'lightBlue' | 'notifyOrange'
  tx: TxKey
  textTx: TxKey
  onPress: () => void
}

const Tile = ({ icon, color, tx, textTx, onPress }: TileProps) => (
  <PressableOpacity style={styles.tile} onPress={onPress}>
    <View style={[styles.badge, styles[color]]}>
      <Icon icon={icon} size={20} color="white" />
    </View>
    <Text tx={tx} fontPreset="SUBBODY_BOLD" />
    <Text tx={textTx} fontPreset="SMALL_BOOK" color="darkGrey" />
  </PressableOpacity>
)

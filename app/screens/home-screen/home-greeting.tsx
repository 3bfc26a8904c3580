import { NavigationContext } from '@react-navigation/native'
import { useLobbyEntry } from 'app/components/use-lobby-entry'
import { Button } from 'app/design-system/components/atoms/button'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { goToAddFriendsScreen, goToLFGScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { lobbyChatting } from 'app/screens/shared-assets'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'

/** A greeting above the feed, with buttons to gather friends and to find players. */
export const HomeGreeting = observer(function HomeGreeting() {
  const { friendsStore, lobbyStore, userStore } = useStores()
  const navigation = use(NavigationContext)
  const { enterLobby, sheet } = useLobbyEntry()
  const hasNobodyToInvite = friendsStore.friendsState === 'done' && !friendsStore.hasFriends && !lobbyStore.isInLobby
  return (
    <View style={styles.card}>
      <Image source={lobbyChatting} withAspectRatio style={styles.picture} />
      <View style={styles.words}>
        <Text
          tx="homeScreen.greeting"
          txOptions={{ name: userStore.first_name || userStore.username }}
          fontPreset="BODY_BOLD"
          numberOfLines={2}
        />
        <Button
          tx="homeScreen.gatherFriends"
          preset="cta_small"
          theme="primary_tolva_blue"
          onPress={hasNobodyToInvite ? () => goToAddFriendsScreen(navigation) : enterLobby}
        />
        <Button
          tx="lookingForGroupScreen.findPlayers"
          preset="cta_small"
          theme="secondary"
          onPress={() => goToLFGScreen()}
        />
      </View>
      {sheet}
    </View>
  )
})

const styles = StyleSheet.create({
  card: {
    ...DROP_SHADOW_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    marginVertical: moderateScale(10),
    marginHorizontal: '2.5%',
    padding: moderateScale(12),
    borderRadius: 13,
    backgroundColor: palette.white,
  },
  picture: { width: moderateScale(100) },
  words: { flex: 1, alignItems: 'flex-start', gap: 10 },
})

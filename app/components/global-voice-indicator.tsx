import type { TxKey, TxOptions } from 'app/i18n/translate'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { Pressable } from 'app/platform/touch/pressable'
import { spacing, themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from './legacy/icon'
import { Text } from './legacy/text'

/** The banner's text: the voice channel that the user is in, or could join. */
function describe({ voiceStore, lobbyStore, groupStore }: RootStore): [tx: TxKey, txOptions?: TxOptions] {
  const { lobbyName } = lobbyStore
  const group = voiceStore.groupID && groupStore.getGroup(voiceStore.groupID)
  if (group) return ['globalVoice.voiceConnectGroup', { groupName: group.name }]
  if (voiceStore.lobbyID) return ['globalVoice.voiceConnectLobby', { lobbyName }]
  if (lobbyStore.othersInVoice) return ['globalVoice.othersChatting', { lobbyName }]
  return ['globalVoice.voiceConnectGeneral']
}

/** The banner above every screen while the lobby's voice channel is in use. It covers the status bar. */
export const GlobalVoiceIndicator = observer(function GlobalVoiceIndicator() {
  const stores = useStores()
  const { top } = useSafeAreaInsets()
  if (!stores.voiceStore.shouldShowVoiceIndicator) return null
  const [tx, txOptions] = describe(stores)
  return (
    <Pressable
      role="button"
      style={[styles.banner, tx === 'globalVoice.othersChatting' && styles.othersOnly]}
      onPress={() => {
        hideKeyboard()
        stores.lobbyStore.openLobbyFromStore()
      }}
    >
      <View style={[styles.row, { paddingTop: Math.max(spacing[2], top) }]}>
        <Icon icon="speakerBlack" size={15} color={themePalette.white} containerStyle={styles.icon} />
        <Text
          preset="text"
          tx={tx}
          txOptions={txOptions}
          color={themePalette.white}
          numberOfLines={1}
          style={styles.text}
        />
      </View>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  banner: { zIndex: 10, backgroundColor: themePalette.voiceIndicatorGreen },
  othersOnly: { backgroundColor: themePalette.tolvaBlue },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing[4],
    paddingBottom: spacing[2],
  },
  icon: { marginRight: spacing[2] },
  text: { flexShrink: 1 },
})

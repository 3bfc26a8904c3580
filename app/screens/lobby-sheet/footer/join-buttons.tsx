import { Button } from 'app/components/legacy/button'
import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { showFailure } from 'app/dialogs/show-failure'
import { goToLFGScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { useFittedLine } from 'app/platform/views/fitted-line'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import { View } from 'react-native'
import { changeCall } from './change-call'
import { styles } from './footer.styles'

export const JoinButtons = observer(({ close, joinRef }: { close: CloseSheet; joinRef: Ref<View> }) => {
  const { lfgStore, lobbyStore, voiceStore } = useStores()
  const leave = async () => {
    close()
    showFailure(await lobbyStore.leaveLobby())
  }
  const join = () => changeCall(() => void lobbyStore.joinLobbyVoice())
  const fitted = useFittedLine()
  const openLfg = (page?: 'addInGameScreen') => close(() => goToLFGScreen(null, page))

  return (
    <>
      <Button
        preset="transparent"
        tx="common.leave"
        onPress={() => void leave()}
        style={styles.leave}
        textStyle={styles.leaveText}
      />
      <Button
        ref={joinRef}
        onPress={join}
        disabled={voiceStore.isVoiceLoading}
        loading={voiceStore.isVoiceLoading}
        style={styles.join}
      >
        <View style={styles.joinContent}>
          <Icon icon="phone" size={20} color={themePalette.white} />
          <Text
            {...fitted}
            tx="lobbyDetails.joinVoiceChat"
            preset="button"
            numberOfLines={1}
            maxFontSizeMultiplier={1.1}
            style={styles.joinText}
          />
        </View>
      </Button>
      {lfgStore.hasMetNewPeople ? (
        <Button
          tx="lobbyDetails.addInGame"
          disabled={!lobbyStore.isInLobby}
          onPress={() => openLfg('addInGameScreen')}
          style={styles.inGame}
        />
      ) : (
        <Button preset="transparent" tx="lobbyDetails.lfg" onPress={() => openLfg()} style={styles.lfg} />
      )}
    </>
  )
})

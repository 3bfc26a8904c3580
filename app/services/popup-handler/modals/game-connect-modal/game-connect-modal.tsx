import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Image } from 'app/design-system/components/atoms/image'
import { useStores } from 'app/models/root-store/root-store-context'
import { TopLayer } from 'app/platform/overlays/top-layer'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { GameConnectBody } from './game-connect-body'

/** All steps of connecting a game account by a code, from the confirmation to the result. */
export const GameConnectModal = observer(function GameConnectModal() {
  const { gameConnectStore } = useStores()
  const { gameConnectData, gameConnectState } = gameConnectStore
  const { gameImgUrl, gameName } = gameConnectData ?? {}

  useEffect(() => {
    if (!gameConnectState) return
    trackHeapEvent({
      name: 'game-connect-state-changed',
      payload: { game_id: gameConnectStore.gameConnectData?.game_id, game_connect_state: gameConnectState },
    })
  }, [gameConnectStore, gameConnectState])
  useEffect(
    () =>
      trackHeapEvent({
        name: 'game-connect-modal-viewed',
        payload: { game_id: gameConnectStore.gameConnectData?.game_id },
      }),
    [gameConnectStore],
  )

  return (
    <TopLayer isVisible={gameConnectState !== null}>
      <View style={styles.layer}>
        <View style={styles.card}>
          {gameImgUrl ? <Image source={gameImgUrl} blurRadius={14} style={StyleSheet.absoluteFill} /> : null}
          <LinearGradient colors={[themePalette.offBlack, 'rgba(0, 0, 0, 0.85)']} style={StyleSheet.absoluteFill} />
          <View style={styles.header}>
            {gameConnectState === 'done' ? (
              <Text preset="subhead" tx="gameConnect.newGameConnected" style={styles.white} />
            ) : (
              <Icon
                icon="tolvaConnect"
                size={moderateScale(200)}
                color={themePalette.white}
                style={styles.drawing}
                containerStyle={styles.logo}
              />
            )}
            {gameImgUrl ? <UserAvatar source={gameImgUrl} size={60} username={gameName} /> : null}
            {gameName ? <Text preset="subhead" text={gameName} style={styles.white} /> : null}
          </View>
          <GameConnectBody />
        </View>
      </View>
    </TopLayer>
  )
})

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  card: { width: moderateScale(300), maxHeight: '92%', overflow: 'hidden', borderRadius: 10, backgroundColor: 'black' },
  header: {
    alignItems: 'center',
    gap: moderateScale(10),
    paddingTop: moderateScale(20),
    paddingBottom: moderateScale(14),
  },
  /** The drawing is square, its content is a line across the middle. */
  logo: { height: moderateScale(56), justifyContent: 'center', overflow: 'hidden' },
  drawing: { flexShrink: 0 },
  white: { color: themePalette.white },
})

import { useFocusEffect } from '@react-navigation/native'
import { Button } from 'app/design-system/components/atoms/button'
import { Icon } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { goGameVerificationScreen } from 'app/go-to'
import type { Navigation } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { UserSettingsNamespaces } from 'app/models/user-settings-store/user-settings-store'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'

const { UI_FLAGS } = UserSettingsNamespaces
const PATIENCE = 5

/** After `PATIENCE` dismissals, the banner returns only a week after the last one. */
const isWelcome = (cancelCount: number, lastCanceled: number) => {
  const weekLater = new Date(lastCanceled)
  weekLater.setDate(weekLater.getDate() + 7)
  return cancelCount < PATIENCE || Date.now() > weekLater.getTime()
}

interface GameConnectBannerProps {
  /** The page, for analytics. */
  source: 'home' | 'user-settings-screen' | 'events-tab'
  navigation: Navigation
}

/** Invites users without a connected game to connect one. */
export const GameConnectBanner = observer(function GameConnectBanner({ source, navigation }: GameConnectBannerProps) {
  const { gameStore, userSettingsStore } = useStores()
  const readFlag = (key: string) => Number(userSettingsStore.settingForNamespaceAndKey(UI_FLAGS, key) ?? 0)

  useFocusEffect(
    useCallback(() => trackHeapEvent({ name: 'game-connect-banner-viewed', payload: { source } }), [source]),
  )

  const { areUserGamesKnown, gameConnectBannerDismissed, games, userGamesArray } = gameStore
  const hasNoGame = areUserGamesKnown && games.length > 0 && !userGamesArray.length
  if (gameConnectBannerDismissed || !hasNoGame || !isWelcome(readFlag('cancelCount'), readFlag('lastCanceled')))
    return null

  const dismiss = () => {
    const lastCanceled = Math.floor(Date.now() / 1000) * 1000
    void userSettingsStore.updateSettings(UI_FLAGS, { cancelCount: readFlag('cancelCount') + 1, lastCanceled })
    gameStore.setGameConnectBannerDismissed(true)
    trackHeapEvent({ name: 'game-connect-banner-dismissed', payload: { source } })
  }
  const connect = () => {
    trackHeapEvent({ name: 'game-connect-banner-press-connect', payload: { source } })
    goGameVerificationScreen(navigation)
  }
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Icon icon="gamepadSolid" color="lightBlue" />
        <Text tx="gameConnect.connectYourGames" fontPreset="SMALL_BOOK" style={styles.text} />
        <IconButton
          icon="loneX"
          color="grey"
          size={12}
          hitSlop={20}
          accessibilityLabel={translate('common.dismiss')}
          onPress={dismiss}
        />
      </View>
      <Button preset="cta_large" theme="primary_light_blue" tx="common.connect" onPress={connect} />
    </View>
  )
})

const styles = StyleSheet.create({
  card: {
    ...DROP_SHADOW_STYLE,
    gap: moderateScale(12),
    margin: moderateScale(10),
    padding: moderateScale(14),
    borderRadius: 15,
    backgroundColor: palette.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  text: { flex: 1 },
})

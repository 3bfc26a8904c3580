import { Text } from 'app/components/legacy/text'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { FlatButton } from './flat-button'
import { texts } from './texts.styles'

interface GameConnectStartProps {
  gameName: string
  gameAvatarUrl: string
  gamerTag: string
  onCancel: () => void
  onContinue: () => void
}

/** Asks whether the account is the user's. */
export const GameConnectStart = ({
  gameName,
  gameAvatarUrl,
  gamerTag,
  onCancel,
  onContinue,
}: GameConnectStartProps) => (
  <>
    <View style={texts.body}>
      <Text preset="text" tx="gameConnect.start" style={texts.message} />
      <View style={styles.account}>
        {gameAvatarUrl ? (
          <UserAvatar source={gameAvatarUrl} size={60} username={gameName} borderColor={themePalette.grey} />
        ) : null}
        <Text preset="subhead" text={gamerTag} weight="normal" numberOfLines={2} style={styles.name} />
      </View>
    </View>
    <View style={styles.buttons}>
      <FlatButton tx="common.cancel" onPress={onCancel} style={[styles.button, styles.left]} />
      <FlatButton
        tx="common.connect"
        onPress={onContinue}
        style={styles.button}
        textStyle={{ color: themePalette.tolvaBlue }}
      />
    </View>
  </>
)

const styles = StyleSheet.create({
  account: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  name: { flexShrink: 1, color: themePalette.white },
  buttons: { flexDirection: 'row' },
  button: { flex: 1, height: moderateScale(60) },
  left: { borderRightWidth: StyleSheet.hairlineWidth },
})

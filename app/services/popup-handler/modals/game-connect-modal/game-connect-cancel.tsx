import { Text } from 'app/components/legacy/text'
import { View } from 'react-native'
import { FlatButton } from './flat-button'
import { texts } from './texts.styles'

interface GameConnectCancelProps {
  platformName: string
  gameConnectSource: string | null
  onGameScreen: () => void
  onTapSupport: () => void
  onClose: () => void
}

/** Sources from which closing the popup returns to the games page. */
const fromGames = ['onboarding', 'user-settings']

export const GameConnectCancel = ({
  platformName,
  gameConnectSource,
  onGameScreen,
  onTapSupport,
  onClose,
}: GameConnectCancelProps) => (
  <>
    <View style={texts.body}>
      <Text preset="text" tx="gameConnect.cancel" txOptions={{ platformName }} style={texts.message} />
    </View>
    {fromGames.includes(gameConnectSource ?? '') ? null : (
      <FlatButton tx="gameConnect.connectGame" onPress={onGameScreen} />
    )}
    <FlatButton tx="common.help" onPress={onTapSupport} />
    <FlatButton tx="common.close" onPress={onClose} />
  </>
)

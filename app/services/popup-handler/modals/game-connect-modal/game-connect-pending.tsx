import { Loader } from 'app/components/legacy/loader'
import { Text } from 'app/components/legacy/text'
import { themePalette } from 'app/theme'
import { View } from 'react-native'
import { FlatButton } from './flat-button'
import { texts } from './texts.styles'

/** Shown until the user confirms the connection in the game. */
export const GameConnectPending = ({ onCancel }: { onCancel: () => void }) => (
  <>
    <View style={texts.body}>
      <Text preset="text" tx="gameConnect.pending" style={texts.message} />
      <Loader size="large" color={themePalette.white} style={{ alignSelf: 'center' }} />
    </View>
    <FlatButton tx="common.cancel" onPress={onCancel} />
  </>
)

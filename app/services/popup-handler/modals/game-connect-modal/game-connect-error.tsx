import { Text } from 'app/components/legacy/text'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { translate } from 'app/i18n/translate'
import { View } from 'react-native'
import { FlatButton } from './flat-button'
import { texts } from './texts.styles'

interface GameConnectErrorProps {
  text: string
  /** Set if there is a help page about the error. */
  onTapNeedHelp?: () => void
  onTapSupport: () => void
  onClose: () => void
}

export const GameConnectError = ({ text, onTapNeedHelp, onTapSupport, onClose }: GameConnectErrorProps) => (
  <>
    <View style={texts.body}>
      <Announcement role="alert">
        <Text preset="text" text={text} style={texts.message} />
      </Announcement>
    </View>
    {onTapNeedHelp ? <FlatButton tx="common.needHelp" onPress={onTapNeedHelp} /> : null}
    {text === translate('errors.LOGIN_CODE_ACCOUNT_CLAIMED') ? (
      <FlatButton tx="common.contact" onPress={onTapSupport} />
    ) : null}
    <FlatButton tx="common.close" onPress={onClose} />
  </>
)

import { IconButton } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useMutedConversation } from 'app/screens/conversation-screen/use-muted-conversation'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** Mutes a conversation; revealed by a swipe to the left. */
export const DMCellBackground = observer(function DMCellBackground({ dmContext }: { dmContext: DirectMessageContext }) {
  const { isMuted, isBusy, toggle } = useMutedConversation(dmContext.id)
  return (
    <View style={styles.strip}>
      <IconButton
        icon={isMuted ? 'mute' : 'alert'}
        size={20}
        color="white"
        hitSlop={20}
        disabled={isBusy}
        accessibilityLabel={translate(`directMessageScreen.${isMuted ? 'unmuteNotifications' : 'muteNotifications'}`)}
        onPress={toggle}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  strip: {
    flex: 1,
    width: moderateScale(50),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.cautionYellow,
  },
})

import { useNavigation } from '@react-navigation/native'
import { Button, Text } from 'app/design-system'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** In place of the row to write in, until the user has answered a message request. */
export const DMRequestFooter = observer(function DMRequestFooter({ dmContext }: { dmContext: DirectMessageContext }) {
  const { directMessageStore } = useStores()
  const navigation = useNavigation()
  const { id, users, message_request_sender_user_id: senderId } = dmContext
  const username = users.get(senderId ?? '')?.username ?? 'User'

  const accept = async () => tellFailure(await directMessageStore.acceptPendingDM(id))
  const decline = async () => {
    const result = await directMessageStore.declinePendingDM(id)
    if (result.kind === 'ok') navigation.goBack()
    else tellFailure(result)
  }
  return (
    <View style={styles.footer}>
      <Text
        tx="directMessageScreen.acceptMessagesFrom"
        txOptions={{ username }}
        fontPreset="SMALL_MEDIUM"
        textAlign="center"
      />
      <Text tx="directMessageScreen.ifYouAcceptNotifications" fontPreset="SMALL_BOOK" color="grey" textAlign="center" />
      <View style={styles.buttons}>
        <Button preset="cta_small" theme="primary_passive_grey" tx="common.remove" onPress={() => void decline()} />
        <Button preset="cta_small" theme="primary_light_blue" tx="common.accept" onPress={() => void accept()} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  footer: {
    gap: moderateScale(8),
    padding: moderateScale(16),
    borderTopWidth: 1,
    borderTopColor: palette.navBG,
    backgroundColor: palette.white,
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: moderateScale(10) },
})

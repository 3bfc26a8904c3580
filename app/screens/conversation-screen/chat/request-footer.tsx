import { Button, Text, useSheetRef } from 'app/design-system'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { type WithInAppNotification, withInAppNotification } from 'app/services/in-app-notification'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type RefObject, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type DeclineMode, DeclineSheet } from './decline-sheet'

interface Props {
  dmContext: DirectMessageContext
  /** The question, which can take the focus. */
  questionRef: RefObject<View | null>
}

/** Replaces the message field until the user has accepted or declined a message request. */
export const DMRequestFooter = withInAppNotification(
  observer(function DMRequestFooter({ dmContext, questionRef, showInAppNotification }: Props & WithInAppNotification) {
    const { directMessageStore, reportStore } = useStores()
    const sheet = useSheetRef()
    const [mode, setMode] = useState<DeclineMode>()
    const { run } = useTask()
    const { id, users, message_request_sender_user_id } = dmContext
    const senderId = message_request_sender_user_id ?? ''
    const username = users.get(senderId)?.username ?? translate('common.user')

    const decline = async () => {
      const isDeclined = await run(async () => {
        const blocked = mode === 'block' ? await reportStore.blockUser(senderId) : { kind: 'ok' }
        return blocked.kind === 'ok' ? directMessageStore.declinePendingDM(id) : blocked
      })
      if (!isDeclined) return
      showInAppNotification({
        messageTx: 'directMessageScreen.messageRequestRemoved',
        icon: 'circleCheckmark',
        autoHide: 4,
      })
    }

    const hasReported = reportStore.hasReported(senderId)
    useEffect(() => {
      if (hasReported) void decline()
    }, [hasReported])

    const ask = (about: DeclineMode) => {
      setMode(about)
      sheet.current?.present()
    }
    const report = () => {
      sheet.current?.dismiss()
      reportStore.openReportMenu({ user: { user_id: senderId, username } })
    }
    return (
      <View style={styles.footer}>
        <View ref={questionRef} tabIndex={-1}>
          <Text
            tx="directMessageScreen.acceptMessagesFrom"
            txOptions={{ username }}
            fontPreset="SMALL_MEDIUM"
            textAlign="center"
          />
        </View>
        <Text
          tx="directMessageScreen.ifYouAcceptNotifications"
          fontPreset="SMALL_BOOK"
          color="grey"
          textAlign="center"
        />
        <View style={styles.buttons}>
          <Button preset="cta_small" theme="primary_cherry_red" tx="common.block" onPress={() => ask('block')} />
          <Button preset="cta_small" theme="primary_passive_grey" tx="common.remove" onPress={() => ask('remove')} />
          <Button
            preset="cta_small"
            theme="primary_light_blue"
            tx="common.accept"
            onPress={() => void run(() => directMessageStore.acceptPendingDM(id))}
            style={styles.accept}
          />
        </View>
        <DeclineSheet sheetRef={sheet} mode={mode} onDecline={() => void decline()} onReport={report} />
      </View>
    )
  }),
)

const styles = StyleSheet.create({
  footer: {
    gap: moderateScale(8),
    padding: moderateScale(16),
    borderTopWidth: 1,
    borderTopColor: palette.navBG,
    backgroundColor: palette.white,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(10), marginTop: moderateScale(4) },
  accept: { flexGrow: 1 },
})

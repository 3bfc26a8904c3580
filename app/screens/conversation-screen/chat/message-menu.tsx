import { useIsFocused } from '@react-navigation/native'
import { useToast } from 'app/components/toast'
import { ActionMenu, useSheetRef } from 'app/design-system'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { copyText } from 'app/platform/sharing/clipboard'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

/** Actions for the selected message. */
export const MessageMenu = observer(function MessageMenu({ context }: { context: DirectMessageContext }) {
  const { userStore } = useStores()
  const sheet = useSheetRef()
  const isFocused = useIsFocused()
  const { toast, showToast } = useToast()
  const message = context.selectedMessage
  const isOwn = message?.user._id === userStore.id
  const hasItems = !!message && (isOwn || !!message.text)

  useEffect(() => {
    if (!hasItems || !isFocused) return
    const { current } = sheet
    current?.present()
    return () => current?.dismiss()
  }, [hasItems, isFocused, sheet])

  const copy = async (text: string) => {
    sheet.current?.dismiss()
    if (await copyText(text)) showToast('directMessageScreen.copied')
  }
  const remove = async (id: string) => {
    const result = await context.removeDM(id)
    if (result.kind === 'ok') showToast('directMessageScreen.messageRemovedToast')
    else showFailure(result)
  }
  const askToRemove = (id: string) => {
    sheet.current?.dismiss()
    showGeneralAlert({
      titleTx: 'directMessageScreen.areYouSureRemove',
      messageTx: 'directMessageScreen.thisWillRemove',
      buttons: [
        { tx: 'common.remove', style: 'destructive', onPress: () => void remove(id) },
        { tx: 'common.cancel', style: 'cancel' },
      ],
    })
  }

  return (
    <>
      <ActionMenu
        sheetRef={sheet}
        snapPoints={['30%']}
        showFooterGradient={false}
        onDismiss={() => context.setSelectedMessage(null)}
        menuItems={
          message
            ? [
                isOwn && { titleTx: 'common.remove', leftIcon: 'trash', onPress: () => askToRemove(message._id) },
                !!message.text && { titleTx: 'common.copy', leftIcon: 'copy', onPress: () => void copy(message.text) },
              ]
            : []
        }
      />
      {toast}
    </>
  )
})

import type { ShareObject } from 'app/api/records/share-object'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { getRefusalTx } from 'app/dialogs/show-failure'
import { goToDMScreen } from 'app/go-to'
import type { TxKey } from 'app/i18n/translate'
import { SHARE_OBJECT_BOTTOMSHEET } from 'app/models/bottom-sheet-store/bottom-sheet-store'
import type { ShareTarget } from 'app/models/direct-message-store/direct-message-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { randomId } from 'app/platform/random-id'
import type { WithInAppNotification } from 'app/services/in-app-notification'
import { useRef, useState } from 'react'

export type Target = ShareTarget & { id: string }

/**
 * Sends an object as a direct message, once. After a failure the sheet stays open, and `onFailure` gets the targets
 * that were reached. If the sheet was closed in the meantime, the alert offers a retry.
 */
export function useSendShare(
  shareObject: ShareObject,
  { showInAppNotification, onFailure }: WithInAppNotification & { onFailure: (reached: Target[]) => void },
) {
  const { bottomSheetStore, directMessageStore, mediaStore, userStore } = useStores()
  const isUnderWay = useRef(false)
  const lastTry = useRef({ caption: '', key: '' })
  const [isSending, setIsSending] = useState(false)
  const setSending = (isOn: boolean) => {
    isUnderWay.current = isOn
    setIsSending(isOn)
  }

  const send = async (caption: string, chosen: Target[]) => {
    if (isUnderWay.current) return
    setSending(true)
    const { session } = userStore
    // A retry with the same caption reuses the key, so that nobody gets the message twice.
    if (!lastTry.current.key || lastTry.current.caption !== caption) lastTry.current = { caption, key: randomId() }
    const conversations = chosen.filter(({ type }) => type === 'dm-context')
    const friends = chosen.filter(({ type }) => type === 'friend')
    let refusalTx: TxKey | undefined
    const chats = await directMessageStore.shareObjectToDM(
      shareObject,
      caption,
      conversations.map(({ id }) => id),
      friends.map(({ id }) => id),
      (result) => {
        refusalTx ??= getRefusalTx(result)
      },
      lastTry.current.key,
    )
    if (userStore.session !== session) return // another user may have signed in
    const reached = [...conversations, ...friends].filter((_, at) => chats[at])
    if (reached.length < chosen.length) {
      setSending(false)
      onFailure(reached)
      const missing = chosen.filter((one) => !reached.includes(one))
      const isOpen = bottomSheetStore.isVisible(SHARE_OBJECT_BOTTOMSHEET) && mediaStore.shareObject === shareObject
      return showGeneralAlert({
        titleTx: refusalTx ?? 'directMessageScreen.messageError',
        buttons: isOpen
          ? undefined
          : [
              { tx: 'common.cancel', style: 'cancel' },
              { tx: 'common.tryAgain', onPress: () => void send(caption, missing) },
            ],
      })
    }

    // Another object may have been shared since.
    if (mediaStore.shareObject === shareObject) {
      bottomSheetStore.closeSheet(SHARE_OBJECT_BOTTOMSHEET)
      mediaStore.clearShareObject()
    }
    const [dmContextId] = chats
    showInAppNotification({
      messageTx: 'directMessageScreen.messageSuccessfullySent',
      icon: 'circleCheckmark',
      iconSize: 15,
      autoHide: 4,
      ...(dmContextId && chosen.length === 1
        ? { buttonTextTx: 'common.view', onButtonPress: () => goToDMScreen(undefined, { dmContextId }) }
        : {}),
    })
  }
  return { isSending, send }
}

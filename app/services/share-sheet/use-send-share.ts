import type { ShareObject } from 'app/api/records/share-object'
import { SHARE_OBJECT_BOTTOMSHEET } from 'app/models/bottom-sheet-store/bottom-sheet-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToDMScreen } from 'app/navigators/go-to'
import type { WithInAppNotification } from 'app/services/in-app-notification'
import { useRef, useState } from 'react'

/** Sends an object as a direct message, once; a banner tells how it went. */
export function useSendShare(shareObject: ShareObject, { showInAppNotification }: WithInAppNotification) {
  const { bottomSheetStore, directMessageStore, mediaStore, userStore } = useStores()
  const isSent = useRef(false)
  const [isSending, setIsSending] = useState(false)

  const send = async (caption: string, contextIds: string[], friendIds: string[]) => {
    if (isSent.current) return
    isSent.current = true
    setIsSending(true)
    const { session } = userStore
    const reached = await directMessageStore.shareObjectToDM(shareObject, caption, contextIds, friendIds)
    if (userStore.session !== session) return // stale: the next user knows nothing of it
    const count = contextIds.length + friendIds.length
    const isDone = reached.filter(Boolean).length === count
    const [dmContextId] = reached

    // Another object may have been shared since.
    if (mediaStore.shareObject === shareObject) {
      bottomSheetStore.closeSheet(SHARE_OBJECT_BOTTOMSHEET)
      mediaStore.clearShareObject()
    }
    showInAppNotification({
      messageTx: isDone ? 'directMessageScreen.messageSuccessfullySent' : 'directMessageScreen.messageError',
      icon: isDone ? 'circleCheckmark' : undefined,
      iconSize: 15,
      autoHide: 4,
      ...(isDone && count === 1
        ? { buttonTextTx: 'common.view', onButtonPress: () => goToDMScreen(undefined, { dmContextId }) }
        : {}),
    })
  }
  return { isSending, send }
}

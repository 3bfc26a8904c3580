import { SheetFooter } from 'app/components/sheet-footer'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { useStores } from 'app/models/root-store/root-store-context'
import { returnFocus } from 'app/platform/accessibility/return-focus'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import { JoinButtons } from './join-buttons'
import { VoiceBar } from './voice-bar'

export const Footer = observer(({ close }: { close: CloseSheet }) => {
  const { lobbyStore } = useStores()
  const { isInVoice } = lobbyStore
  // Outside the channel only the server knows who is in it.
  useEffect(() => {
    if (!isInVoice) void lobbyStore.getUsersInVoice()
  }, [isInVoice, lobbyStore])

  // Joining or leaving removes the focused button.
  const replacement = useRef<View>(null)
  const wasInVoice = useRef(isInVoice)
  useEffect(() => {
    if (isInVoice !== wasInVoice.current) returnFocus(replacement.current)
    wasInVoice.current = isInVoice
  }, [isInVoice])
  return (
    <SheetFooter>
      {isInVoice ? <VoiceBar muteRef={replacement} /> : <JoinButtons close={close} joinRef={replacement} />}
    </SheetFooter>
  )
})

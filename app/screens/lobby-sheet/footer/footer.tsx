import { SheetFooter } from 'app/components/sheet-footer'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { JoinButtons } from './join-buttons'
import { VoiceBar } from './voice-bar'

export const Footer = observer(({ close }: { close(): void }) => {
  const { lobbyStore } = useStores()
  const { isInVoice } = lobbyStore
  // Outside the channel only the server knows who is in it.
  useEffect(() => {
    if (!isInVoice) void lobbyStore.getUsersInVoice()
  }, [isInVoice, lobbyStore])
  return <SheetFooter>{isInVoice ? <VoiceBar /> : <JoinButtons close={close} />}</SheetFooter>
})

import { FooterGradient } from 'app/design-system/components/atoms/footer-gradient'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { styles } from './footer.styles'
import { JoinButtons } from './join-buttons'
import { VoiceBar } from './voice-bar'

export const Footer = observer(({ close }: { close(): void }) => {
  const { lobbyStore } = useStores()
  const { isInVoice } = lobbyStore
  const { bottom } = useSafeAreaInsets()
  // Outside the channel nobody else tells who is in it.
  useEffect(() => {
    if (!isInVoice) void lobbyStore.getUsersInVoice()
  }, [isInVoice, lobbyStore])
  return (
    <FooterGradient style={[styles.footer, { paddingBottom: bottom + styles.footer.padding }]}>
      {isInVoice ? <VoiceBar /> : <JoinButtons close={close} />}
    </FooterGradient>
  )
})

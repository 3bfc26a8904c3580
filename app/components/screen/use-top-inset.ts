import { useStores } from 'app/models/root-store/root-store-context'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The status bar's place, unless the voice banner covers it. For observers. */
export function useTopInset() {
  const { top } = useSafeAreaInsets()
  return useStores().voiceStore.shouldShowVoiceIndicator ? 0 : top
}

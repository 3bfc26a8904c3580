import { useStores } from 'app/models/root-store/root-store-context'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The status bar's height, or 0 under the voice banner. Call it in an observer. */
export function useTopInset() {
  const { top } = useSafeAreaInsets()
  return useStores().voiceStore.shouldShowVoiceIndicator ? 0 : top
}

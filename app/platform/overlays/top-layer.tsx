import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { Modal } from 'react-native'
import { AboveButtons } from '../window/safe-area'
import type { TopLayerModule } from './top-layer.types'

export const { TopLayer }: TopLayerModule = {
  TopLayer: ({ isVisible, onBack, children }) => (
    <Modal
      visible={useIsPageShown() && isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBack}
    >
      <AboveButtons>{children}</AboveButtons>
    </Modal>
  ),
}

import { Modal } from 'react-native'
import type { TopLayerModule } from './top-layer.types'

export const { TopLayer }: TopLayerModule = {
  TopLayer: ({ isVisible, onBack, children }) => (
    <Modal
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBack}
    >
      {children}
    </Modal>
  ),
}

import type { ReactNode } from 'react'
import { Modal, View } from 'react-native'
import { styles } from './blur-modal-box.styles'

export interface BlurModalProps {
  isVisible?: boolean
  children?: ReactNode
}

/** Darkens the whole screen behind its content, which alone can close it. */
export const BlurModal = ({ isVisible, children }: BlurModalProps) => (
  <Modal visible={isVisible} transparent animationType="fade" statusBarTranslucent navigationBarTranslucent>
    <View style={styles.screen}>{children}</View>
  </Modal>
)

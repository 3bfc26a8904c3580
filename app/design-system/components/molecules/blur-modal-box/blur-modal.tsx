import { TopLayer } from 'app/platform/overlays/top-layer'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { styles } from './blur-modal-box.styles'

export interface BlurModalProps {
  isVisible?: boolean
  children?: ReactNode
}

/** A modal that only its content can close. */
export const BlurModal = ({ isVisible = false, children }: BlurModalProps) => (
  <TopLayer isVisible={isVisible}>
    <View style={styles.screen}>{children}</View>
  </TopLayer>
)

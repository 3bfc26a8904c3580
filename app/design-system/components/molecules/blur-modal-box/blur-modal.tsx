import { TopLayer } from 'app/platform/top-layer'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { styles } from './blur-modal-box.styles'

export interface BlurModalProps {
  isVisible?: boolean
  children?: ReactNode
}

/** Darkens the whole screen behind its content, which alone can close it. */
export const BlurModal = ({ isVisible = false, children }: BlurModalProps) => (
  <TopLayer isVisible={isVisible}>
    <View style={styles.screen}>{children}</View>
  </TopLayer>
)

import { TopLayer } from 'app/platform/overlays/top-layer'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

type Props = PropsWithChildren<{
  isVisible?: boolean
  /** The device's back button or gesture. */
  onBack?: () => void
  style?: ViewProps['style']
}>

/** Dims the whole screen and covers it. */
export const Overlay = ({ isVisible = true, onBack, style, children }: Props) => (
  <TopLayer isVisible={isVisible} onBack={onBack}>
    <View style={[styles.dimmed, style]}>{children}</View>
  </TopLayer>
)

const styles = StyleSheet.create({ dimmed: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' } })

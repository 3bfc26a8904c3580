import type { PropsWithChildren } from 'react'
import { Modal, StyleSheet, View, type ViewProps } from 'react-native'

type Props = PropsWithChildren<{ isVisible?: boolean; style?: ViewProps['style'] }>

/** Dims the whole screen and lies over everything in it. */
export const Overlay = ({ isVisible = true, style, children }: Props) => (
  <Modal visible={isVisible} transparent statusBarTranslucent animationType="fade">
    <View style={[styles.dimmed, style]}>{children}</View>
  </Modal>
)

const styles = StyleSheet.create({ dimmed: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' } })

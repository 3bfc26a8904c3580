import { useEvent } from 'app/utils/use-event'
import { useEffect, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { onBackPress } from './back-press'
import type { TopLayerModule } from './top-layer.types'

/** Modals lie over each other in the order in which they were drawn first, so one that is gone leaves the page. */
export const { TopLayer }: TopLayerModule = {
  TopLayer({ isVisible, onBack, children }) {
    const [isDrawn, setIsDrawn] = useState(isVisible)
    if (isVisible && !isDrawn) setIsDrawn(true)
    const goBack = useEvent(() => onBack?.())
    useEffect(() => (isVisible ? onBackPress(() => void goBack()) : undefined), [isVisible])
    if (!isDrawn) return null
    return (
      <Modal visible={isVisible} transparent animationType="fade" onDismiss={() => setIsDrawn(false)}>
        <View tabIndex={-1} style={styles.layer}>
          {children}
        </View>
      </Modal>
    )
  },
}

/** A modal gives the focus to the first that can take it: better to the layer than to some button in it. */
const styles = StyleSheet.create({ layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })

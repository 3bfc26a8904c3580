import { useEvent } from 'app/utils/use-event'
import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { useLayoutEffect, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { onBackPress } from './back-press'
import { coverPress } from './cover-press'
import type { TopLayerModule } from './top-layer.types'

/** Modals stack in the order of their first render, so a hidden one is removed from the page. */
export const { TopLayer }: TopLayerModule = {
  TopLayer({ isVisible: isWanted, onBack, children }) {
    const isVisible = useIsPageShown() && isWanted
    const [isDrawn, setIsDrawn] = useState(isVisible)
    if (isVisible && !isDrawn) setIsDrawn(true)
    const goBack = useEvent(() => onBack?.())
    // On slow devices the first press after it shows would come before a plain effect, and leave the app.
    useLayoutEffect(() => {
      if (!isVisible) return
      coverPress()
      return onBackPress(() => void goBack())
    }, [isVisible])
    if (!isDrawn) return null
    return (
      <Modal visible={isVisible} transparent animationType="fade" onDismiss={() => setIsDrawn(false)}>
        <View tabIndex={-1} {...{ onClick: keepClick }} style={styles.layer}>
          {children}
        </View>
      </Modal>
    )
  },
}

/** React would pass a click on to what the layer was opened from, such as a post that opens its comments. */
const keepClick = (event: MouseEvent) => event.stopPropagation()

/** A modal focuses its first focusable element: better the layer than one of its buttons. */
const styles = StyleSheet.create({ layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })

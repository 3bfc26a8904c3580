import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { type PropsWithChildren, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { onBackPress } from '../navigation/back-press'
import { blockSecondPress } from '../touch/block-second-press'
import type { TopLayerModule } from './top-layer.types'

/** Modals stack in the order of their first render, so a hidden one is removed from the page. */
export const { TopLayer }: TopLayerModule = {
  TopLayer({ isVisible: isWanted, onBack, label, children }) {
    const isVisible = useIsPageShown() && isWanted
    const [isDrawn, setIsDrawn] = useState(isVisible)
    if (isVisible && !isDrawn) setIsDrawn(true)
    const goBack = useStableCallback(() => onBack?.())
    // On slow devices, a plain effect would run after the first back press, which would then leave the app.
    useLayoutEffect(() => {
      if (!isVisible) return
      blockSecondPress()
      return onBackPress(() => void goBack())
    }, [isVisible])
    if (!isDrawn) return null
    return (
      <Modal visible={isVisible} transparent animationType="fade" onDismiss={() => setIsDrawn(false)}>
        <Layer label={label}>{children}</Layer>
      </Modal>
    )
  },
}

function Layer({ label, children }: PropsWithChildren<{ label?: string }>) {
  const layer = useRef<View>(null)
  useEffect(() => {
    const element = layer.current as unknown as HTMLElement
    const dialog = element.closest('[aria-modal]')
    if (dialog) dialog.ariaLabel = label ?? findTitle(element)
  })
  return (
    <View ref={layer} tabIndex={-1} {...{ onClick: keepClick }} style={styles.layer}>
      {children}
    </View>
  )
}

/** The layer's heading, or else its first text outside buttons. */
function findTitle(layer: HTMLElement) {
  const heading = layer.querySelector('[role="heading"]')?.textContent
  if (heading) return heading
  const words = document.createTreeWalker(layer, NodeFilter.SHOW_TEXT)
  while (words.nextNode())
    if (!words.currentNode.parentElement?.closest('button, [role="button"], [aria-hidden="true"]'))
      return words.currentNode.textContent
  return null
}

/** React bubbles clicks to the component that opened the layer, such as a post that opens its comments. */
const keepClick = (event: MouseEvent) => event.stopPropagation()

/** No outline, though the layer takes the focus: a modal would otherwise focus the first button. */
const styles = StyleSheet.create({ layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })

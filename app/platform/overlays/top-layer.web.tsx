import { useEvent } from 'app/utils/use-event'
import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { type PropsWithChildren, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { onBackPress } from '../navigation/back-press'
import { coverPress } from '../touch/cover-press'
import type { TopLayerModule } from './top-layer.types'

/** Modals stack in the order of their first render, so a hidden one is removed from the page. */
export const { TopLayer }: TopLayerModule = {
  TopLayer({ isVisible: isWanted, onBack, label, children }) {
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

/** Its heading, else its first words that are no button's. */
function findTitle(layer: HTMLElement) {
  const heading = layer.querySelector('[role="heading"]')?.textContent
  if (heading) return heading
  const words = document.createTreeWalker(layer, NodeFilter.SHOW_TEXT)
  while (words.nextNode())
    if (!words.currentNode.parentElement?.closest('button, [role="button"], [aria-hidden="true"]'))
      return words.currentNode.textContent
  return null
}

/** React would pass a click on to what the layer was opened from, such as a post that opens its comments. */
const keepClick = (event: MouseEvent) => event.stopPropagation()

/** A modal focuses its first focusable element: better the layer than one of its buttons. */
const styles = StyleSheet.create({ layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } })

import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { DialogFrameProps } from './dialog-frame.types'

/** What had the focus when a dialog opened. */
const openers = new WeakMap<Element, Element | null>()

/** An opener in another dialog that is gone by now, as a menu's row is, hands on to that one's. */
const findOpener = (dialog: Element): HTMLElement | null => {
  const opener = openers.get(dialog) as HTMLElement | null
  const gone = opener?.isConnected ? null : opener?.closest('[role=dialog]')
  return gone ? findOpener(gone) : opener
}

/** The focus would bring up the keyboard of a phone. */
const opensKeyboard = (element: HTMLElement) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches

/** Takes the keyboard's focus when it opens, and gives it back when it closes. */
export function DialogFrame({ label, onEscape: _, style, children }: DialogFrameProps) {
  const frame = useRef<View>(null)
  useEffect(() => {
    const dialog = frame.current as unknown as HTMLElement
    const opener = document.activeElement
    openers.set(dialog, opener)
    if (!dialog.contains(opener)) dialog.focus({ preventScroll: true })
    return () => {
      // What lies beneath can take the focus only when it has been drawn anew.
      setTimeout(() => {
        const before = findOpener(dialog)
        if (document.activeElement === document.body && before && !opensKeyboard(before))
          before.focus({ preventScroll: true })
      })
    }
  }, [])
  return (
    <View ref={frame} role="dialog" aria-label={label} tabIndex={-1} style={[style, { outlineWidth: 0 }]}>
      {children}
    </View>
  )
}

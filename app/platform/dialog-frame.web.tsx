import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { DialogFrameProps } from './dialog-frame.types'

/** The focused element when a dialog opened. */
const openers = new WeakMap<Element, Element | null>()

/** When the opener was in a dialog that is gone, such as a menu's row, falls back to that dialog's opener. */
const findOpener = (dialog: Element): HTMLElement | null => {
  const opener = openers.get(dialog) as HTMLElement | null
  const gone = opener?.isConnected ? null : opener?.closest('[role=dialog]')
  return gone ? findOpener(gone) : opener
}

/** Focusing a text field would open a phone's keyboard. */
const opensKeyboard = (element: HTMLElement) =>
  element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches

/**
 * Browsers scroll even a box with hidden overflow to its focused element. Part of a sheet lies below the page's edge, so
 * the sheet would end up too high.
 */
const keepPlace = (dialog: HTMLElement) => {
  for (let box = dialog.parentElement; box && box !== document.body; box = box.parentElement)
    if (getComputedStyle(box).overflowY === 'hidden') box.style.overflow = 'clip'
}

/** Takes the focus when it opens, and restores it on close. */
export function DialogFrame({ label, onEscape: _, style, children }: DialogFrameProps) {
  const frame = useRef<View>(null)
  useEffect(() => {
    const dialog = frame.current as unknown as HTMLElement
    keepPlace(dialog)
    const opener = document.activeElement
    openers.set(dialog, opener)
    if (!dialog.contains(opener)) dialog.focus({ preventScroll: true })
    return () => {
      // The page beneath becomes focusable only after its next render.
      setTimeout(() => {
        const before = findOpener(dialog)
        if (document.activeElement === document.body && before && !opensKeyboard(before))
          before.focus({ preventScroll: true })
      })
    }
  }, [])
  return (
    <View
      ref={frame}
      role="dialog"
      aria-label={label}
      tabIndex={-1}
      style={[style, { outlineStyle: 'solid', outlineWidth: 0 }]}
    >
      {children}
    </View>
  )
}

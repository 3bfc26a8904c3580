import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { DialogFrameProps } from './dialog-frame.types'

/**
 * Browsers scroll even boxes with hidden overflow to a focused element. Part of a sheet lies below the page's edge, so
 * the sheet would end up too high.
 */
const keepPlace = (dialog: HTMLElement) => {
  for (let box = dialog.parentElement; box && box !== document.body; box = box.parentElement)
    if (getComputedStyle(box).overflowY === 'hidden') box.style.overflow = 'clip'
}

/** Takes the focus when it opens. What it covers is a `Reachable`, which restores the focus later. */
export function DialogFrame({ label, isOpen = true, onEscape: _, style, children }: DialogFrameProps) {
  const frame = useRef<View>(null)
  useEffect(() => {
    if (!isOpen) return
    const dialog = frame.current as unknown as HTMLElement
    keepPlace(dialog)
    const timer = setTimeout(() => {
      if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true })
    })
    return () => clearTimeout(timer)
  }, [isOpen])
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

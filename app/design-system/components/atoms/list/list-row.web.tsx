import { useFlashListContext } from '@shopify/flash-list'
import { type CSSProperties, type Ref, useCallback, useRef } from 'react'
import { type LayoutChangeEvent, StyleSheet, type ViewProps } from 'react-native'

type Report = (width: number, height: number) => void

const reports = new WeakMap<Element, Report>()
const sizes = new ResizeObserver((entries) => {
  for (const { target, borderBoxSize } of entries) {
    const [size] = borderBoxSize
    if (size) reports.get(target)?.(size.inlineSize, size.blockSize)
  }
})

/**
 * A plain element: the list moves rows all the time, and `View` asks the browser for the places of all boxes around a
 * row to report its size.
 */
export function ListRow({ ref, index, onLayout, style, children }: ViewProps & { ref?: Ref<unknown>; index: number }) {
  const list = useFlashListContext()
  const latest = useRef<Report>(() => {})
  latest.current = (width, height) => {
    const layout = { x: 0, y: 0, width, height }
    // On a busy device the size may arrive after the data got shorter: FlashList throws on such an index.
    if (list?.getRef()?.getLayout(index)) onLayout?.({ nativeEvent: { layout } } as LayoutChangeEvent)
  }
  const watch = useCallback(
    (node: HTMLElement | null) => {
      if (typeof ref === 'function') ref(node)
      else if (ref) ref.current = node
      if (!node) return
      reports.set(node, (...size) => latest.current(...size))
      sizes.observe(node)
      return () => {
        sizes.unobserve(node)
        if (typeof ref === 'function') ref(null)
        else if (ref) ref.current = null
      }
    },
    [ref],
  )
  return (
    <div ref={watch} style={{ ...box, ...(StyleSheet.flatten(style) as CSSProperties) }}>
      {children}
    </div>
  )
}

/** What every view is. */
const box: CSSProperties = { display: 'flex', alignItems: 'stretch', boxSizing: 'border-box', zIndex: 0 }

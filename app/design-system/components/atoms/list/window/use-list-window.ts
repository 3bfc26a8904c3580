import { startTransition, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { ListWindow, type ListWindowOptions } from './list-window'
import { carryOver, type RowId, RowPlaces } from './row-places'

/** Rows of the first render, before anything is measured. */
const FIRST_ROWS = 6

/** A scroll view's ref may be the element or a component around it. */
type ScrollRef = HTMLElement & { getScrollableNode?: () => HTMLElement }

/** Connects a `ListWindow` with the component that renders its rows. */
export function useListWindow(rows: readonly RowId[], options: ListWindowOptions) {
  const [window] = useState(() => new ListWindow())
  const [rendered, setRendered] = useState({ rows, range: { first: 0, end: FIRST_ROWS } })
  let { range } = rendered
  if (rendered.rows !== rows) {
    range = carryOver(range, rendered.rows, rows, FIRST_ROWS)
    setRendered({ rows, range })
  }
  const places = useMemo(() => new RowPlaces(rows, window.heights), [rows, window])

  const isCommitting = useRef(false)
  useLayoutEffect(() => {
    window.options = options
    window.render = (next, urgency) => {
      const render = () => setRendered({ rows, range: next })
      if (urgency === 'soon') startTransition(render)
      else if (isCommitting.current) render()
      else flushSync(render)
    }
  })
  useLayoutEffect(() => {
    isCommitting.current = true
    window.commit(range, places)
    isCommitting.current = false
  }, [window, range, places])

  const scroller = useRef<HTMLElement>(null)
  const detach = useRef<() => void>(undefined)
  const setScroller = useCallback(
    (ref: ScrollRef | null) => {
      detach.current?.()
      const node = ref?.getScrollableNode?.() ?? ref
      scroller.current = node
      detach.current = node ? window.attach(node) : undefined
    },
    [window],
  )
  return { window, scroller, setScroller, range, places }
}

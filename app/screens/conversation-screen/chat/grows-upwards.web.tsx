import { useStableCallback } from 'app/utils/use-stable-callback'
import { type CSSProperties, type PropsWithChildren, useCallback } from 'react'

/**
 * The upper content of a box that scrolls from its lower end. It only takes a new height while the browser lays out a
 * frame. Otherwise a script that measures the page between frames would make the box grow, and a turning mouse wheel
 * would scroll by the growth, too.
 */
export function GrowsUpwards({ children, onResize }: PropsWithChildren<{ onResize(): void }>) {
  const report = useStableCallback(onResize)
  const follow = useCallback(
    (content: HTMLDivElement | null) => {
      if (!content) return
      const sizes = new ResizeObserver(([size]) => {
        const frame = content.parentElement
        if (!frame?.getClientRects().length) return // its page is covered
        frame.style.height = `${size?.borderBoxSize[0]?.blockSize}px`
        report()
      })
      sizes.observe(content)
      return () => sizes.disconnect()
    },
    [report],
  )
  return (
    <div style={styles.frame}>
      <div ref={follow} style={styles.content}>
        {children}
      </div>
    </div>
  )
}

const styles: Record<string, CSSProperties> = {
  frame: { flexShrink: 0, display: 'flex', flexDirection: 'column', justifyContent: 'flex-end', overflowY: 'clip' },
  content: { flexShrink: 0 },
}

import type { CSSProperties } from 'react'

/**
 * Browsers put a video on whole pixels, up to one away from its frame, whose black would show as a line. So it reaches
 * a little over its parent.
 */
export const videoLayer = {
  position: 'absolute',
  inset: -1,
  width: 'calc(100% + 2px)',
  height: 'calc(100% + 2px)',
} as const satisfies CSSProperties

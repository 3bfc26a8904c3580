import type { CSSProperties } from 'react'

/**
 * Browsers align videos to whole pixels, up to one away from the frame, whose black background would show as a line. So
 * the video extends slightly beyond its parent.
 */
export const videoLayer = {
  position: 'absolute',
  inset: -1,
  width: 'calc(100% + 2px)',
  height: 'calc(100% + 2px)',
} as const satisfies CSSProperties

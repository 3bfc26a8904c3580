import { PAGE_WIDTH } from 'app/platform/constants'
import { useWindowDimensions } from 'react-native'

/** How wide pages are now, and what is free on either side of them. */
export function usePageColumn() {
  const window = useWindowDimensions().width
  const width = Math.min(window, PAGE_WIDTH)
  return { width, margin: (window - width) / 2 }
}

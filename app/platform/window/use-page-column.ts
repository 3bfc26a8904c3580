import { PAGE_WIDTH } from 'app/platform/constants'
import { useWindowDimensions } from 'react-native'

/** The current width of pages, and the margins beside them in wide windows. */
export function usePageColumn() {
  const window = useWindowDimensions().width
  const width = Math.min(window, PAGE_WIDTH)
  return { width, margin: (window - width) / 2 }
}

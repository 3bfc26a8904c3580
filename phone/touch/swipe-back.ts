import type { Point } from '../views/matrix'
import type { NativeView } from '../views/native-views'
import type { Screen } from '../views/screen'
import { isPage, isScrollView, type View } from '../views/view'
import type { Gesture } from './gesture'

const EDGE = 20
/** How far a finger moves before it is a swipe. */
const SLOP = 10

export const pagesOf = ({ children }: View) => children.filter(isPage)

/** The system takes the page away, or asks the app. */
export const closePage = (screen: Screen, page: View) =>
  screen.send(page, page.props.preventNativeDismiss ? 'topNativeDismissCancelled' : 'topDismissed', { dismissCount: 1 })

/** iPhones go back on a swipe from the left edge, and since iOS 26 from anywhere except horizontal lists. */
export function swipesBack(screen: Screen, [left, top]: Point, views: NativeView[]): Gesture[] {
  const isOnList = views.some(({ view }) => isScrollView(view) && view.props.horizontal)
  return views.flatMap(({ view, width }) => {
    const page = view.name === 'RNSScreenStack' && pagesOf(view).length > 1 && pagesOf(view).at(-1)
    if (!page || page.props.gestureEnabled === false) return []
    if (left > EDGE && (isOnList || page.props.fullScreenSwipeEnabled === 'false')) return []
    let way = 0
    return {
      follow([finger = [left, top]]) {
        way = finger[0] - left
        if (Math.hypot(way, finger[1] - top) >= SLOP) return way > Math.abs(finger[1] - top)
      },
      start() {},
      move() {},
      end(hadIt) {
        if (hadIt && way > width / 2) closePage(screen, page)
      },
    }
  })
}

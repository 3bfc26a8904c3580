import type { Screen } from '../views/screen'
import { isField, isScrollView, type View } from '../views/view'
import { isButton, nameIn, seenIn } from './room'

const scrollsDown = (view: View) => isScrollView(view) && !view.props.horizontal

/** Finds buttons and fields below the window's edge or behind Android's navigation bar that can't be scrolled up. */
export function findOutOfReach(screen: Screen): string[] {
  const boxes = screen.boxes()
  const { height: edge, buttons } = screen.window
  const isOut = (view: View) => {
    const { top = 0, height = 0 } = boxes.get(view.tag) ?? {}
    return (isButton(view) || isField(view)) && top < edge && top + 0.75 * height > edge - buttons
  }
  const look = (parent: View): string[] =>
    seenIn(parent)
      .filter((view) => !scrollsDown(view))
      .flatMap((view) => [...(isOut(view) ? [`"${nameIn(parent, view)}" can't be reached`] : []), ...look(view)])
  return screen.views().flatMap(look)
}

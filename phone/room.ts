import type { Screen, View } from './screen'
import { isHidden, textOf } from './user'
import { isField, isText } from './view-kinds'

const isButton = ({ props }: View) => props.accessible === true && props.accessibilityRole === 'button'

/** Folded parts are hidden, and names that are only heard transparent. */
const seen = (view: View): View[] =>
  isHidden(view) || view.props.opacity === 0 ? [] : [view, ...view.children.flatMap(seen)]

/** What people should read, fill in or press, and can't, since the layout leaves it no room. */
export function findSqueezed(screen: Screen): string[] {
  const boxes = screen.boxes()
  return screen
    .views()
    .flatMap(seen)
    .flatMap((view) => {
      const box = boxes.get(view.tag)
      const text = textOf(view).trim()
      const kind = isText(view) && text ? 'text' : isField(view) ? 'field' : isButton(view) ? 'button' : undefined
      if (!box || !kind) return []
      const { width, height, lines = [] } = box
      // A field scrolls, and needs but one line
      const needed = (kind === 'field' ? lines.slice(0, 1) : lines).reduce((sum, line) => sum + line.height, 0)
      if (width > 2 && height > 2 && height > needed * 0.75) return []
      const name = view.props.accessibilityLabel ?? (text || view.props.placeholder)
      return `The ${kind} "${name}" has no room: ${Math.round(width)} x ${Math.round(height)}`
    })
}

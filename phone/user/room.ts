import type { Box } from '../views/box'
import { fontOf } from '../views/fonts'
import type { Screen } from '../views/screen'
import { largestIn } from '../views/text-lines'
import { isField, isText, type View } from '../views/view'
import { isHidden, textOf } from './user'

export const isButton = ({ props }: View) => props.accessible === true && props.accessibilityRole === 'button'
const isPicture = ({ name }: View) => /Image$|SvgView/.test(name)

/** Folded parts are hidden, and names that only screen readers find are transparent. */
export const seenIn = ({ children }: View) => children.filter((view) => !isHidden(view) && view.props.opacity !== 0)
const allIn = (view: View): View[] => seenIn(view).flatMap((child) => [child, ...allIn(child)])

/** What people should read, fill in or press, and can't. */
function isSqueezed(view: View, { width, height, padding, lines = [] }: Box) {
  if (!isField(view) && !isButton(view) && !(isText(view) && textOf(view).trim())) return false
  const [, top = 0, , bottom = 0] = padding
  // A field scrolls, and needs but one line
  const needed = (isField(view) ? lines.slice(0, 1) : lines).reduce((sum, line) => sum + line.height, 0)
  return width <= 2 || height <= 2 || height - top - bottom <= needed * 0.75
}

/**
 * Whether a text is truncated although less than a point is missing and its row has room: a neighbour is slightly wider
 * than the layout assumed. Not in a parent that grows, which already takes all the room.
 */
const isCutInVain = (view: View, { lines = [] }: Box, { props }: View) =>
  isText(view) && props.width === undefined && !props.flexGrow && lines.some(({ missing = 1 }) => missing < 1)

/** On phones, percentages exclude the parent's padding, so that a strip remains uncovered. */
const leavesStrip = (
  { props }: View,
  own: Box,
  { border: [left = 0, top = 0, right = 0, bottom = 0], ...around }: Box,
) =>
  props.position === 'absolute' &&
  ((props.width === '100%' && own.width < around.width - left - right - 1) ||
    (props.height === '100%' && own.height < around.height - top - bottom - 1))

/** With `adjustsFontSizeToFit`, phones shrink the font until the lines fit, but lines of a fixed height never do. */
const shrinksToDots = ({ props }: View, { height, lines = [] }: Box) =>
  Boolean(props.adjustsFontSizeToFit && props.lineHeight) &&
  height < lines.reduce((sum, line) => sum + line.height, 0) - 0.01

/** Phones shrink some texts until they fit. */
const isTiny = (view: View, { lines = [] }: Box) =>
  isText(view) && lines.some(({ runs }) => runs.some(({ text, look }) => text.trim() && look.size < 7))

/** Android enlarges letters more than a fixed line height, and cuts off their tails. */
const losesTails = ({ props }: View, { isAndroid, textScale }: Screen['system']) =>
  isAndroid && textScale > 1 && props.allowFontScaling !== false && Boolean(props.lineHeight)

/** Android draws nothing outside of a field. */
function cutsLetters(view: View, { height, lines = [] }: Box) {
  const look = largestIn(lines[0]?.runs ?? [])?.look
  if (!isField(view) || !look) return false
  const { ascent, descent } = fontOf(look.family)
  return height < (ascent + descent) * look.size - 1
}

/** A row that is as high as its whole list pushes the others out. */
function isHollow(view: View, { height }: Box, boxes: Map<number, Box>) {
  if (!isButton(view) || height < 300) return false
  const shown = allIn(view).filter((one) => isText(one) || isPicture(one))
  const content = shown.flatMap(({ tag }) => boxes.get(tag) ?? [])
  const top = Math.min(...content.map((one) => one.top))
  return Math.max(...content.map((one) => one.top + one.height)) - top < height / 2
}

export const nameIn = (parent: View, view: View) =>
  view.props.accessibilityLabel || textOf(view).trim() || view.props.placeholder || `… ${textOf(parent)}`

/** What has too little room, or too much, so that people miss something. */
export function findMisfits(screen: Screen): string[] {
  const boxes = screen.boxes()
  const judge = (view: View, parent: View) => {
    const [own, around] = [boxes.get(view.tag), boxes.get(parent.tag)]
    if (!own || !around) return
    if (isSqueezed(view, own)) return 'has no room'
    if (isTiny(view, own)) return 'is too small to read'
    if (shrinksToDots(view, own)) return 'is lower than its lines, and shrinks to dots'
    if (isText(view) && losesTails(view, screen.system)) return 'has a fixed line height, which would cut its letters'
    if (cutsLetters(view, own)) return 'is lower than its letters'
    if (isCutInVain(view, own, parent)) return 'is cut, although there is room beside it'
    if (leavesStrip(view, own, around)) return `doesn't fill what it lies in`
    if (isHollow(view, own, boxes)) return 'is much higher than what is in it'
  }
  const look = (parent: View): string[] =>
    seenIn(parent).flatMap((view) => {
      const fault = judge(view, parent)
      const { width = 0, height = 0 } = boxes.get(view.tag) ?? {}
      const own = fault ? [`"${nameIn(parent, view)}" ${fault}: ${Math.round(width)} x ${Math.round(height)}`] : []
      return [...own, ...look(view)]
    })
  return screen.views().flatMap(look)
}

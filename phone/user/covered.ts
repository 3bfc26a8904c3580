import type { Device } from '../device'
import { around, canBeSeen, sightOf } from '../touch/sight'
import { type NativeView, readWindows } from '../views/native-views'
import { isText } from '../views/view'
import { textOf } from './user'

const isOpaque = ({ view: { props } }: NativeView) =>
  typeof props.backgroundColor === 'number' && props.backgroundColor >>> 24 === 255

/** Whether `other` is raised by a `zIndex`, its own or that of an ancestor that `own` isn't in. */
const isInFrontOf = (other: NativeView, own: NativeView) =>
  [other, ...around(other)].some((one) => Number(one.view.props.zIndex) > 0 && !around(own).includes(one))

/** Finds texts that an earlier view covers. With a negative `zIndex`, for example, a text may lie behind its page. */
export function findCovered({ platform, screen }: Pick<Device, 'platform' | 'screen'>): string[] {
  const { windows, all } = readWindows(screen, platform)
  const asDrawn = (own: NativeView): NativeView[] => [own, ...own.children.flatMap(asDrawn)]
  const [inOrder, drawn] = [[...all.values()], windows.flatMap(asDrawn)]
  const partOf = (own: NativeView) => (canBeSeen(own) ? sightOf(own, screen.window.height) : undefined)

  return drawn.flatMap((own, at) => {
    const text = isText(own.view) && textOf(own.view).trim()
    const part = text && partOf(own)
    if (!part) return []
    const [x, y] = [(part.left + part.right) / 2, (part.top + part.bottom) / 2]
    const isOver = (other: NativeView) => {
      const area = partOf(other)
      return area && x > area.left && x < area.right && y > area.top && y < area.bottom
    }
    const before = inOrder.slice(0, inOrder.indexOf(own)).filter((other) => isOpaque(other) && !isInFrontOf(other, own))
    return drawn.slice(at).some((other) => before.includes(other) && isOver(other)) ? [`"${text}" is covered`] : []
  })
}

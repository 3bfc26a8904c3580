import type { Device } from '../device'
import { around, canBeSeen, sightOf } from '../touch/sight'
import { type NativeView, readWindows } from '../views/native-views'
import { isText } from '../views/view'
import { textOf } from './user'

const isOpaque = ({ view: { props } }: NativeView) =>
  typeof props.backgroundColor === 'number' && props.backgroundColor >>> 24 === 255

/** By a `zIndex` of its own, or of what it stands in. */
const isInFrontOf = (other: NativeView, own: NativeView) =>
  [other, ...around(other)].some((one) => Number(one.view.props.zIndex) > 0 && !around(own).includes(one))

/** Texts behind what comes before them: a `zIndex` below 0 may put them behind their page. */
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

import type { Box } from '../views/box'
import type { View } from '../views/view'
import { colorOf, element } from './drawing-styles'

type Brush = { payload?: unknown; brushRef?: string } | null

const brushOf = (brush: unknown) => {
  const { payload, brushRef } = (brush as Brush) ?? {}
  return brushRef ? `url(#${brushRef})` : (colorOf(payload) ?? 'none')
}

const drawGradient = ({ name, gradient, gradientUnits, x1, y1, x2, y2 }: View['props']) => {
  const stops = (gradient as number[]).flatMap((offset, at, all) =>
    at % 2 ? [] : element('stop', {}, '', { offset, 'stop-color': colorOf(all[at + 1]) }),
  )
  const units = gradientUnits === 1 ? 'userSpaceOnUse' : 'objectBoundingBox'
  return element('linearGradient', {}, stops.join(''), { id: name, gradientUnits: units, x1, y1, x2, y2 })
}

/** `propList` names the attributes that a shape sets itself: it inherits the others from its parent. */
function drawShape({ name, props, children }: View): string {
  const own = (prop: string, value: unknown) =>
    (props.propList as string[] | undefined)?.includes(prop) && { [prop]: value }
  const look = {
    ...own('fill', brushOf(props.fill)),
    ...own('stroke', brushOf(props.stroke)),
    ...(props.fillRule === 0 && { 'fill-rule': 'evenodd' }),
    ...(props.strokeWidth !== undefined && { 'stroke-width': props.strokeWidth }),
    ...(Array.isArray(props.strokeDasharray) && {
      'stroke-dasharray': props.strokeDasharray,
      'stroke-dashoffset': props.strokeDashoffset,
      'stroke-linecap': 'round',
    }),
    ...(Array.isArray(props.matrix) && { transform: `matrix(${props.matrix})` }),
  }
  if (name === 'RNSVGLinearGradient') return drawGradient(props)
  if (name === 'RNSVGPath') return element('path', {}, '', { ...look, d: props.d })
  if (name === 'RNSVGCircle') return element('circle', {}, '', { ...look, cx: props.cx, cy: props.cy, r: props.r })
  return element(name === 'RNSVGDefs' ? 'defs' : 'g', {}, children.map(drawShape).join(''), look)
}

export const drawIcon = ({ props, children }: View, { width, height }: Box) => {
  const viewBox = [props.minX, props.minY, props.vbWidth || width, props.vbHeight || height].map((one) => one ?? 0)
  return element('svg', {}, children.map(drawShape).join(''), { width, height, viewBox: viewBox.join(' ') })
}

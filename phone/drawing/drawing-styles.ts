import type { Platform } from '../packages'
import type { Box } from '../views/box'
import { holdsChildren } from '../views/flattening'
import type { View } from '../views/view'

type Props = View['props']
type Style = Record<string, string | number | undefined>

/** Numbers are lengths. */
const css = (style: Style) =>
  Object.entries(style)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}:${typeof value === 'number' ? `${value}px` : value}`)
    .join(';')

export const written = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`)

export const element = (name: string, style: Style, content = '', attributes: Record<string, unknown> = {}) => {
  const all = Object.entries({ ...attributes, style: css(style) })
  return `<${name} ${all.map(([key, value]) => `${key}="${written(String(value))}"`).join(' ')}>${content}</${name}>`
}

/** The app hands colours over as numbers: opacity, red, green, blue. */
export const colorOf = (value: unknown) => {
  if (typeof value !== 'number') return typeof value === 'string' ? value : undefined
  const digits = (value >>> 0).toString(16).padStart(8, '0')
  return `#${digits.slice(2)}${digits.slice(0, 2)}`
}

const length = (value: unknown) => (typeof value === 'number' ? `${value}px` : String(value))

const transformOf = (steps: unknown) =>
  Array.isArray(steps) && steps.length
    ? steps
        .flatMap((step: object) => Object.entries(step))
        .map(([name, value]) => {
          const values = [value].flat().map(/translate|perspective/.test(name) ? length : String)
          return `${name === 'matrix' && values.length === 16 ? 'matrix3d' : name}(${values})`
        })
        .join(' ')
    : undefined

const gradientOf = ({ colors, locations, startPoint, endPoint }: Props) => {
  if (!Array.isArray(colors)) return undefined
  const [x, y] = (startPoint ?? [0.5, 0]) as [number, number]
  const [toX, toY] = (endPoint ?? [0.5, 1]) as [number, number]
  const places = (locations ?? []) as number[]
  const stops = colors.map((color, at) => `${colorOf(color)} ${places[at] === undefined ? '' : `${places[at] * 100}%`}`)
  return `linear-gradient(${Math.atan2(toX - x, y - toY)}rad, ${stops})`
}

const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft']
/** In CSS order, with their indices in the lists of a `Box`. */
const SIDES = { Top: 1, Right: 2, Bottom: 3, Left: 0 }

/** Android's gradients get their radii as a list, with two values per corner. */
const radiusOf = (props: Props) =>
  CORNERS.map((corner, at) => {
    const listed = (props.borderRadii as number[] | undefined)?.[at * 2]
    return length(listed ?? props[`border${corner}Radius`] ?? props.borderRadius ?? 0)
  }).join(' ')

interface Shadow {
  offsetX: number
  offsetY: number
  blurRadius?: number
  spreadDistance?: number
  color?: unknown
}

const shadowOf = ({ boxShadow, shadowColor, shadowOpacity, shadowOffset, shadowRadius }: Props) => {
  const { width = 0, height = 0 } = (shadowOffset ?? {}) as { width?: number; height?: number }
  const color = `rgb(from ${colorOf(shadowColor) ?? 'black'} r g b / calc(alpha * ${shadowOpacity}))`
  if (shadowOpacity) return `${width}px ${height}px ${shadowRadius ?? 3}px ${color}`
  if (!Array.isArray(boxShadow)) return undefined
  return boxShadow
    .map((one: Shadow) => {
      const sizes = [one.offsetX, one.offsetY, one.blurRadius ?? 0, one.spreadDistance ?? 0]
      return `${sizes.map(length).join(' ')} ${colorOf(one.color) ?? 'black'}`
    })
    .join()
}

export function frameOf(view: View, { x, y, width, height }: Box, platform: Platform): Style {
  const { name, props } = view
  return {
    left: x,
    top: y,
    width,
    height,
    background: gradientOf(props) ?? colorOf(props.backgroundColor),
    'border-radius': radiusOf(props),
    'box-shadow': shadowOf(props),
    opacity: props.opacity === undefined ? undefined : String(props.opacity),
    transform: transformOf(props.transform),
    overflow: /hidden|scroll/.test(String(props.overflow)) || /ScrollView$/.test(name) ? 'hidden' : undefined,
    // With `auto`, children with a negative `zIndex` lie behind the view, as they do natively if it is flattened.
    'z-index': holdsChildren(view, platform) ? String(props.zIndex ?? 0) : 'auto',
  }
}

/** An element of its own: a CSS border would shift the children, which are positioned from the view's outer edge. */
export const drawBorder = ({ props }: View, { border }: Box) =>
  border.some(Boolean)
    ? element('i', {
        inset: 0,
        'border-style': String(props.borderStyle ?? 'solid'),
        'border-width': Object.values(SIDES)
          .map((at) => length(border[at]))
          .join(' '),
        'border-color': Object.keys(SIDES)
          .map((side) => colorOf(props[`border${side}Color`] ?? props.borderColor) ?? 'black')
          .join(' '),
        'border-radius': radiusOf(props),
      })
    : ''

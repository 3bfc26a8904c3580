import {
  type Config,
  Direction,
  Edge,
  Errata,
  loadYoga,
  MeasureMode,
  type Node,
  PositionType,
  type Yoga,
} from 'yoga-layout/load'
import type { View } from './screen'
import type { Offsets } from './scrolling'
import { type Line, linesOf, type TextSettings, viewsIn } from './text-lines'
import { setStyles } from './yoga-styles'

/** Where a view stands. Edges are left, top, right, bottom. */
export interface Box {
  /** In the parent. */
  x: number
  y: number
  width: number
  height: number
  /** In the window: after scrolling and moves by `transform`. */
  left: number
  top: number
  padding: number[]
  border: number[]
  /** Of texts and fields. */
  lines?: Line[]
}

export interface Surface {
  width: number
  height: number
  insets: { top: number; right: number; bottom: number; left: number }
  isAndroid: boolean
  /** The text's size that the user has chosen in the system. */
  textScale: number
}

/** Pixels in a point. */
export const SCALE = 3

let yoga: Yoga
let config: Config

/** Phones are laid out by React Native's own engine, which has to be loaded first. */
export async function loadLayout() {
  if (yoga) return
  yoga = await loadYoga()
  config = yoga.Config.create()
  config.setErrata(Errata.All)
  config.setPointScaleFactor(SCALE)
}

const isText = ({ name }: View) => name === 'RCTText'
export const isField = ({ name }: View) => /TextInput(View)?$/.test(name)
/** A layer that lies over the whole window. */
export const isLayer = ({ name }: View) => /ModalHostView$|FullWindowOverlay$/.test(name)
const isSwitch = ({ name }: View) => /Switch$/.test(name)
const isSlider = ({ name }: View) => /Slider$/.test(name)
const isMeasured = (view: View) => isText(view) || isField(view) || isSwitch(view) || isSlider(view)

/** A field is as large as its text, or its placeholder. */
const textOf = (view: View): View => {
  if (isText(view) || (view.children.length && !view.props.text)) return view
  const text = view.props.text || view.props.placeholder || ' '
  return { ...view, children: [{ ...view, name: 'RCTRawText', props: { text }, children: [] }] }
}
const hasOneLine = ({ name, props }: View) => isField({ name } as View) && !/Multiline/.test(name) && !props.multiline

/** How far `transform` moves a view. */
function movesOf({ props }: View, { width, height }: Part['frame']) {
  const moves = Array.isArray(props.transform) ? (props.transform as Record<string, unknown>[]) : []
  const sum = (name: string, whole: number) =>
    moves.reduce((far, one) => {
      const value = one[name] ?? 0
      return far + (typeof value === 'string' ? (Number.parseFloat(value) / 100) * whole : Number(value))
    }, 0)
  return [sum('translateX', width), sum('translateY', height)] as const
}

interface Part {
  view: View
  node: Node
  parts: Part[]
  /** As Yoga has it. */
  frame: Pick<Box, 'x' | 'y' | 'width' | 'height' | 'padding' | 'border'>
}

const SIDES = [Edge.Left, Edge.Top, Edge.Right, Edge.Bottom] as const
const SIDE_NAMES = ['Left', 'Top', 'Right', 'Bottom'] as const
const AXES = ['Horizontal', 'Vertical', 'Horizontal', 'Vertical'] as const

/** Lays the views of a phone out. What has not changed since the last time is not laid out again. */
export function createLayout(surface: Surface) {
  const parts = new Map<number, Part>()
  const [plain, styled] = [yoga.Node.create(config), yoga.Node.create(config)]

  const dress = ({ view, node }: Part) => {
    const { name, props } = view
    styled.copyStyle(plain)
    if (isField(view) && surface.isAndroid)
      SIDES.forEach((side, at) => void styled.setPadding(side, [4, 10, 4, 11][at]))
    setStyles(styled, props)
    if (isLayer(view)) {
      styled.setPositionType(PositionType.Absolute)
      styled.setWidth(surface.width)
      styled.setHeight(surface.height)
    }
    if (name === 'RNCSafeAreaView')
      SIDES.forEach((side, at) => {
        const edge = SIDE_NAMES[at] as (typeof SIDE_NAMES)[number]
        const inset = surface.insets[edge.toLowerCase() as keyof Surface['insets']]
        const kind = props.mode === 'margin' ? 'margin' : 'padding'
        const own = Number(props[kind + edge] ?? props[`${kind}${AXES[at]}`] ?? props[kind] ?? 0)
        const how = (props.edges as Record<string, string> | undefined)?.[edge.toLowerCase()]
        const space = how === 'off' ? own : how === 'maximum' ? Math.max(own, inset) : own + inset
        if (kind === 'margin') styled.setMargin(side, space)
        else styled.setPadding(side, space)
      })
    node.copyStyle(styled)
  }

  const textSettings: TextSettings = {
    ...surface,
    sizeOf(view) {
      const { node } = partOf(view)
      node.calculateLayout(undefined, undefined, Direction.LTR)
      return { width: node.getComputedWidth(), height: node.getComputedHeight() }
    },
  }
  const measure = (view: View, limit: number) => {
    if (isSwitch(view)) return { width: 51, height: 31 }
    if (isSlider(view)) return { width: 0, height: 40 }
    const lines = linesOf(textOf(view), hasOneLine(view) ? Infinity : limit + 0.01, textSettings)
    const up = (value: number) => Math.ceil(value * SCALE - 0.001) / SCALE
    return {
      width: up(Math.max(...lines.map(({ width }) => width))),
      height: up(lines.reduce((sum, { height }) => sum + height, 0)),
    }
  }
  const fit = (value: number, limit: number, mode: MeasureMode) =>
    mode === MeasureMode.Exactly ? limit : mode === MeasureMode.AtMost ? Math.min(value, limit) : value

  const create = (view: View): Part => {
    const node = yoga.Node.create(config)
    const part: Part = { view, node, parts: [], frame: { x: 0, y: 0, width: 0, height: 0, padding: [], border: [] } }
    if (isMeasured(view))
      node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const size = measure(part.view, widthMode === MeasureMode.Undefined ? Infinity : width)
        return { width: fit(size.width, width, widthMode), height: fit(size.height, height, heightMode) }
      })
    parts.set(view.tag, part)
    return part
  }
  const drop = (part: Part) => {
    for (const one of part.parts) drop(one)
    if (parts.get(part.view.tag) === part) parts.delete(part.view.tag)
    part.node.free()
  }

  const partOf = (view: View): Part => {
    const known = parts.get(view.tag)
    if (known?.view === view) return known
    const part = known ?? create(view)
    part.view = view
    dress(part)
    const isLeaf = isMeasured(view) || /^RNSVGSvgView/.test(view.name)
    const inner = isText(view) ? viewsIn(view) : isLeaf ? [] : view.children.filter(({ name }) => name !== 'RCTRawText')
    const next = inner.map(partOf)
    if (next.length !== part.parts.length || next.some((one, at) => one !== part.parts[at])) {
      const gone = part.parts.filter((one) => !next.includes(one))
      if (!isText(view)) {
        for (const { node } of part.parts) part.node.removeChild(node)
        next.forEach(({ node }, at) => void part.node.insertChild(node, at))
      }
      gone.forEach(drop)
      part.parts = next
    }
    if (isMeasured(view)) part.node.markDirty()
    return part
  }

  const frameOf = ({ node, frame }: Part) => {
    if (!node.hasNewLayout()) return frame
    node.markLayoutSeen()
    const { left: x, top: y, width, height } = node.getComputedLayout()
    const padding = SIDES.map((side) => node.getComputedPadding(side))
    return { x, y, width, height, padding, border: SIDES.map((side) => node.getComputedBorder(side)) }
  }

  return {
    /** After a change of the shown view's own props. */
    change(view: View) {
      const part = parts.get(view.tag)
      if (part) dress(part)
    },
    /** The places of these views and all in them, of which some have been scrolled. */
    place(views: View[], offsets: Offsets) {
      const boxes = new Map<number, Box>()
      const read = (part: Part, left: number, top: number) => {
        const { view, parts: inner } = part
        part.frame = frameOf(part)
        const { x, y, width, padding, border } = part.frame
        const [right, down] = movesOf(view, part.frame)
        const box: Box = {
          ...part.frame,
          left: isLayer(view) ? 0 : left + x + right,
          top: isLayer(view) ? 0 : top + y + down,
        }
        boxes.set(view.tag, box)
        if (isText(view) || isField(view)) {
          const room =
            width - [padding[0], padding[2], border[0], border[2]].reduce<number>((sum, one) => sum + (one ?? 0), 0)
          Object.defineProperty(box, 'lines', {
            enumerable: true,
            get: () => linesOf(textOf(view), hasOneLine(view) ? Infinity : room + 0.01, textSettings),
          })
        }
        const [scrolled, far] = offsets.get(view.tag) ?? [0, 0]
        for (const one of inner) read(one, box.left - scrolled, box.top - far)
      }
      const roots = views.map(partOf)
      for (const root of roots) {
        root.node.calculateLayout(surface.width, surface.height, Direction.LTR)
        read(root, 0, 0)
      }
      for (const part of [...parts.values()]) if (!boxes.has(part.view.tag)) drop(part)
      return boxes
    },
    free() {
      for (const { node } of parts.values()) node.free()
      for (const node of [plain, styled]) node.free()
    },
  }
}

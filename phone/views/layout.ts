import { type Config, Direction, Edge, Errata, loadYoga, MeasureMode, type Node, type Yoga } from 'yoga-layout/load'
import type { Box, Offsets } from './box'
import { fontOf } from './fonts'
import { apply, join, type Matrix, matrixOf, move } from './matrix'
import { roundUp, SCALE } from './pixels'
import { type Line, largestIn, linesOf, type Run, type TextSettings, viewsIn } from './text-lines'
import { isField, isLayer, isText, type View } from './view'
import type { Size, Surface } from './window'
import { setStyles } from './yoga-styles'

let yoga: Yoga
let config: Config
/** Scratch nodes: one without styles, one with those of the view that is being styled. */
let plain: Node
let styled: Node

/** Loads Yoga, React Native's layout engine. Everything else here needs it. */
export async function loadLayout() {
  if (yoga) return
  yoga = await loadYoga()
  config = yoga.Config.create()
  config.setErrata(Errata.All)
  config.setPointScaleFactor(SCALE)
  plain = yoga.Node.create(config)
  styled = yoga.Node.create(config)
}

type Frame = Omit<Box, 'left' | 'top' | 'laidOut'>

/** A view with its Yoga node. */
interface Part {
  view: View
  node: Node
  parts: Part[]
  frame: Frame
  /** The text's last line breaks, and the width that they were made for. */
  broken?: { width: number; lines: Line[] }
}

const NOWHERE: Frame = { x: 0, y: 0, width: 0, height: 0, padding: [0, 0, 0, 0], border: [0, 0, 0, 0] }
const SIDES = [Edge.Left, Edge.Top, Edge.Right, Edge.Bottom] as const

/** Fixed sizes of native controls. */
const sizeOfControl = ({ name }: View): Size | undefined =>
  /Switch$/.test(name) ? { width: 51, height: 31 } : /Slider$/.test(name) ? { width: 0, height: 40 } : undefined
const isMeasured = (view: View) => isText(view) || isField(view) || !!sizeOfControl(view)

const widest = (lines: Line[]) => Math.max(...lines.map(({ width }) => width))
const fit = (value: number, limit: number, mode: MeasureMode) =>
  mode === MeasureMode.Exactly ? limit : mode === MeasureMode.AtMost ? Math.min(value, limit) : value

/** Children that take part in the layout; the contents of an SVG don't. */
const layoutChildren = (view: View) => {
  if (isText(view)) return viewsIn(view)
  if (isMeasured(view) || /SvgView/.test(view.name)) return []
  return view.children.filter(({ name }) => name !== 'RCTRawText')
}

const baselineOf = (runs: Run[], height: number) => {
  const largest = largestIn(runs)
  if (!largest) return height
  const { ascent, descent } = fontOf(largest.look.family)
  return (height + (ascent - descent) * largest.look.size) / 2
}

/** Positions of a text's inline views, which sit on its baseline. */
function spotsIn({ view, frame, parts }: Part) {
  const [left = 0, top = 0, right = 0] = frame.padding.map((space, side) => space + (frame.border[side] ?? 0))
  const spots: { x: number; y: number }[] = []
  let y = top
  for (const { runs, width, height } of frame.lines ?? []) {
    const free = frame.width - left - right - width
    let x = left + (view.props.textAlign === 'center' ? free / 2 : view.props.textAlign === 'right' ? free : 0)
    for (const run of runs) {
      const inner = run.text ? undefined : parts[spots.length]
      if (inner) spots.push({ x, y: y + baselineOf(runs, height) - inner.frame.height })
      x += run.width
    }
    y += height
  }
  return spots
}

/** Lays the views of a phone out. What has not changed since the last time is not laid out again. */
export function createLayout(surface: Surface) {
  const parts = new Map<number, Part>()
  let roots: Part[] = []

  const dress = ({ view, node }: Part) => {
    styled.copyStyle(plain)
    setStyles(styled, view, surface)
    node.copyStyle(styled)
  }

  const textSettings: TextSettings = {
    ...surface,
    sizeOf(view) {
      const part = parts.get(view.tag)
      if (!part) return NOWHERE
      part.node.calculateLayout(undefined, undefined, Direction.LTR)
      part.frame = frameOf(part)
      return part.frame
    },
  }
  /** Line breaks are the same for all widths between that of the longest line and the one they were made for. */
  const linesIn = (part: Part, room: number) => {
    const width = room + 0.01 // sizes come back a little rounded
    const { broken } = part
    if (broken && width <= broken.width && width >= widest(broken.lines)) return broken.lines
    const lines = linesOf(part.view, width, textSettings)
    part.broken = { width, lines }
    return lines
  }
  const sizeIn = (part: Part, room: number): Size => {
    const lines = linesIn(part, room)
    return { width: roundUp(widest(lines)), height: roundUp(lines.reduce((sum, { height }) => sum + height, 0)) }
  }

  const create = (view: View) => {
    const part: Part = { view, node: yoga.Node.create(config), parts: [], frame: NOWHERE }
    if (isMeasured(view))
      part.node.setMeasureFunc((width, widthMode, height, heightMode) => {
        const size = sizeOfControl(view) ?? sizeIn(part, widthMode === MeasureMode.Undefined ? Infinity : width)
        return { width: fit(size.width, width, widthMode), height: fit(size.height, height, heightMode) }
      })
    parts.set(view.tag, part)
    return part
  }
  const drop = (part: Part) => {
    part.parts.forEach(drop)
    parts.delete(part.view.tag)
    part.node.free()
  }

  /** React replaces views instead of changing them: an identical view has the same children. */
  const partOf = (view: View): Part => {
    const known = parts.get(view.tag)
    if (known?.view === view) return known
    const part = known ?? create(view)
    part.view = view
    part.broken = undefined
    dress(part)
    if (isMeasured(view)) part.node.markDirty()

    const next = layoutChildren(view).map(partOf)
    if (next.length === part.parts.length && next.every((one, at) => one === part.parts[at])) return part
    if (!isText(view)) {
      for (const { node } of part.parts) part.node.removeChild(node)
      next.forEach(({ node }, at) => void part.node.insertChild(node, at))
    }
    part.parts.filter((one) => !next.includes(one)).forEach(drop)
    part.parts = next
    return part
  }

  const frameOf = (part: Part): Frame => {
    const { view, node } = part
    if (!node.hasNewLayout()) return part.frame
    node.markLayoutSeen()
    const { left: x, top: y, width, height } = node.getComputedLayout()
    const padding = SIDES.map((side) => node.getComputedPadding(side))
    const border = SIDES.map((side) => node.getComputedBorder(side))
    const [left = 0, , right = 0] = padding.map((space, side) => space + (border[side] ?? 0))
    const lines = isText(view) || isField(view) ? linesIn(part, width - left - right) : undefined
    return { x, y, width, height, padding, border, lines }
  }

  return {
    /** Call it after changing the props of a mounted view. Returns whether that affects the layout. */
    restyle(view: View) {
      const part = parts.get(view.tag)
      if (part) dress(part)
      return part?.node.isDirty() ?? false
    },
    /** Returns the boxes of these views and their descendants, and discards all other views. */
    place(views: View[], offsets: Offsets) {
      const boxes = new Map<number, Box>()
      const read = (part: Part, around: Matrix, parent: Box['laidOut'], spot?: { x: number; y: number }) => {
        const { view } = part
        part.frame = { ...frameOf(part), ...spot }
        const { x, y, width, height } = part.frame
        const inParent = join(move(x, y), matrixOf(view.props.transform, width, height))
        const toWindow = isLayer(view) ? move(0, 0) : join(around, inParent)
        const [one, other] = [apply(toWindow, [0, 0]), apply(toWindow, [width, height])] // it may be flipped
        const laidOut = { x: parent.x + x, y: parent.y + y }
        const [left, top] = [Math.min(one[0], other[0]), Math.min(one[1], other[1])]
        boxes.set(view.tag, { ...part.frame, left, top, laidOut })

        const [scrolledX, scrolledY] = offsets.get(view.tag) ?? [0, 0]
        const inner = join(toWindow, move(-scrolledX, -scrolledY))
        const spots = isText(view) ? spotsIn(part) : []
        part.parts.forEach((one, at) => void read(one, inner, laidOut, spots[at]))
      }
      const next = views.map(partOf)
      roots.filter((one) => !next.includes(one)).forEach(drop)
      roots = next
      for (const root of roots) {
        root.node.calculateLayout(surface.width, surface.height, Direction.LTR)
        read(root, move(0, 0), NOWHERE)
      }
      return boxes
    },
  }
}

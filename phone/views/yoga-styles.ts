import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load'
import { isField, isLayer, type View } from './view'
import type { Surface } from './window'

type Length = number | `${number}%`
type Set = (node: Node, value: Length) => void

const lengths: Record<string, Set> = {
  width: (node, value) => node.setWidth(value),
  height: (node, value) => node.setHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flex: (node, value) => node.setFlex(Number(value)),
  flexGrow: (node, value) => node.setFlexGrow(Number(value)),
  flexShrink: (node, value) => node.setFlexShrink(Number(value)),
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  aspectRatio: (node, value) => node.setAspectRatio(Number(value)),
}

const edges = {
  '': Edge.All,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Inline: Edge.Horizontal,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
  Block: Edge.Vertical,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
}
for (const [name, edge] of Object.entries(edges)) {
  lengths[`margin${name}`] = (node, value) => node.setMargin(edge, value)
  lengths[`padding${name}`] = (node, value) => node.setPadding(edge, value)
  lengths[`border${name}Width`] = (node, value) => node.setBorder(edge, Number(value))
  lengths[`inset${name}`] = (node, value) => node.setPosition(edge, value)
  lengths[name.toLowerCase()] = (node, value) => node.setPosition(edge, value)
}

/** Yoga's enum names match the style values: FlexStart is "flex-start". */
const choices: Record<string, [names: object, set: (node: Node, value: never) => void]> = {
  alignContent: [Align, (node, value) => node.setAlignContent(value)],
  alignItems: [Align, (node, value) => node.setAlignItems(value)],
  alignSelf: [Align, (node, value) => node.setAlignSelf(value)],
  boxSizing: [BoxSizing, (node, value) => node.setBoxSizing(value)],
  display: [Display, (node, value) => node.setDisplay(value)],
  flexDirection: [FlexDirection, (node, value) => node.setFlexDirection(value)],
  flexWrap: [Wrap, (node, value) => node.setFlexWrap(value)],
  justifyContent: [Justify, (node, value) => node.setJustifyContent(value)],
  overflow: [Overflow, (node, value) => node.setOverflow(value)],
  position: [PositionType, (node, value) => node.setPositionType(value)],
}
const nameOf = (value: unknown) => String(value).replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase())

const sides = [
  ['Left', 'Start', 'Horizontal'],
  ['Right', 'End', 'Horizontal'],
  ['Top', 'Top', 'Vertical'],
  ['Bottom', 'Bottom', 'Vertical'],
] as const

/** Padding or margins for the safe area's insets. */
function safeAreaOf({ mode, edges, ...props }: View['props'], { insets }: Surface) {
  const kind = mode === 'margin' ? 'margin' : 'padding'
  return sides.map(([side, , axis]) => {
    const edge = side.toLowerCase() as Lowercase<typeof side>
    const own = Number(props[kind + side] ?? props[kind + axis] ?? props[kind] ?? 0)
    const how = (edges as Record<string, string>)[edge]
    const space = how === 'off' ? own : how === 'maximum' ? Math.max(own, insets[edge]) : own + insets[edge]
    return [kind + side, space]
  })
}

/** Android's default padding of text fields, for the sides where the style sets none. */
const fieldPaddingOf = (props: View['props']) =>
  sides
    .filter((names) => ['', ...names].every((name) => props[`padding${name}`] === undefined))
    .map(([, name]) => [`padding${name}`, { Start: 4, End: 4, Top: 10, Bottom: 11 }[name]])

/** The view's styles, with those that native code adds to some views. */
function stylesOf(view: View, surface: Surface): View['props'] {
  const { name, props } = view
  if (name === 'RNCSafeAreaView') return { ...props, ...Object.fromEntries(safeAreaOf(props, surface)) }
  if (isLayer(view)) return { ...props, position: 'absolute', width: surface.width, height: surface.height }
  return isField(view) && surface.isAndroid ? { ...props, ...Object.fromEntries(fieldPaddingOf(props)) } : props
}

const isLength = (value: unknown): value is Length => typeof value === 'number' || /^-?[\d.]+%?$/.test(String(value))

export function setStyles(node: Node, view: View, surface: Surface) {
  for (const [name, value] of Object.entries(stylesOf(view, surface))) {
    const [names, choose] = choices[name] ?? []
    const chosen = names?.[nameOf(value) as never]
    if (chosen !== undefined) choose?.(node, chosen)
    const set = lengths[name]
    if (set && (isLength(value) || (value === 'auto' && name.startsWith('margin')))) set(node, value as Length)
  }
}

import type { TextProps } from './text'

export type TextGradientProps = TextProps & {
  colors?: readonly [string, string, ...string[]]
  /** Top to bottom; left to right by default. */
  isVertical?: boolean
}

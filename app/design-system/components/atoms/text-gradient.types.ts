import type { TextProps } from './text'

export type TextGradientProps = TextProps & {
  colors?: readonly [string, string, ...string[]]
  /** From top to bottom instead of from left to right. */
  isVertical?: boolean
}

import type { Ref } from 'react'
import type { Text, TextProps } from 'react-native'

/**
 * Props for a text of one line: it shrinks to its parent's width, and is cut only where it would get too small: below
 * `smallest` points on phones.
 */
export type UseFittedLine = (
  smallest?: number,
) => Pick<TextProps, 'adjustsFontSizeToFit'> & { minimumFontSize?: number; ref?: Ref<Text> }

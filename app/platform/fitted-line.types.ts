import type { Ref } from 'react'
import type { Text, TextProps } from 'react-native'

/** Props for a text of one line: it shrinks to its parent's width, and is cut only where it would get too small. */
export type UseFittedLine = () => Pick<TextProps, 'adjustsFontSizeToFit' | 'minimumFontScale'> & { ref?: Ref<Text> }

export const SMALLEST = 0.7

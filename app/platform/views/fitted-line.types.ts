import type { Ref } from 'react'
import type { Text, TextProps } from 'react-native'
import { getTextScale } from './text-scale'

/** Props for a text of one line: it shrinks to its parent's width, and is cut only where it would get too small. */
export type UseFittedLine = () => Pick<TextProps, 'adjustsFontSizeToFit' | 'minimumFontScale'> & { ref?: Ref<Text> }

/** The smallest scale. Text enlarged by the user may shrink to its normal size. */
export const getSmallest = () => Math.min(0.7, 1 / getTextScale())

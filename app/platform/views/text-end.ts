import { isValidElement, type ReactNode } from 'react'
import { IS_IOS } from '../constants'
import type { EndOfText } from './text-end.types'

/**
 * Combining marks that fit any letter, as in "Z̷a̷l̷g̷o̷" and "T҉e҉x҉t҉", or three or more others in a row: Thai needs
 * two, Hindi seldom three. The lookahead skips most letters quickly: lists render hundreds of long texts.
 */
const MARKS = /(?=[\u0300-\u{10ffff}])(?:[\u0300-\u036f]|[\u0488-\u0489]|[\u20d0-\u20e2]|[\u20e4-\u20f0]|\p{Mn}{3})/u

const hasMarks = (words: ReactNode): boolean => {
  if (Array.isArray(words)) return words.some(hasMarks)
  if (!isValidElement<{ text?: string; children?: ReactNode }>(words)) return MARKS.test(String(words))
  return hasMarks(words.props.text) || hasMarks(words.props.children)
}

/** React Native crashes if an iPhone puts "…" into a letter with such marks: these texts are clipped without it. */
export const endOfText: EndOfText = (words, { numberOfLines }) =>
  IS_IOS && numberOfLines && hasMarks(words) ? { ellipsizeMode: 'clip' } : {}

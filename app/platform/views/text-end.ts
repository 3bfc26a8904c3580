import { isValidElement, type ReactNode } from 'react'
import { IS_IOS } from '../constants'
import type { EndOfText } from './text-end.types'

/**
 * Marks that fit any letter, as in "Z̷a̷l̷g̷o̷" and "T҉e҉x҉t҉", and heaps of others: Thai needs two, Hindi seldom three. Most
 * letters have none, and the first test is quick: lists draw long texts by the hundred.
 */
const MARKS = /(?=[\u0300-\u{10ffff}])(?:[\u0300-\u036f]|[\u0488-\u0489]|[\u20d0-\u20e2]|[\u20e4-\u20f0]|\p{Mn}{3})/u

const hasMarks = (words: ReactNode): boolean => {
  if (Array.isArray(words)) return words.some(hasMarks)
  if (!isValidElement<{ text?: string; children?: ReactNode }>(words)) return MARKS.test(String(words))
  return hasMarks(words.props.text) || hasMarks(words.props.children)
}

/** React Native ends the app where an iPhone puts "…" into a letter with such marks: these texts end without. */
export const endOfText: EndOfText = (words, { numberOfLines }) =>
  IS_IOS && numberOfLines && hasMarks(words) ? { ellipsizeMode: 'clip' } : {}

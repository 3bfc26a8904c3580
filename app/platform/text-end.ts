import { isValidElement, type ReactNode } from 'react'
import { IS_IOS } from './constants'
import type { EndOfText } from './text-end.types'

/** Marks that stand on no letter of their own, as in "Z̷a̷l̷g̷o̷", and heaps of others: Hindi and Thai need two. */
const MARKS = /[\u0300-\u036f]|\p{Mn}{3}/u

const hasMarks = (words: ReactNode): boolean => {
  if (Array.isArray(words)) return words.some(hasMarks)
  if (!isValidElement<{ text?: string; children?: ReactNode }>(words)) return MARKS.test(String(words))
  return hasMarks(words.props.text) || hasMarks(words.props.children)
}

/** React Native ends the app where an iPhone puts "…" into a letter with such marks: these texts end without. */
export const endOfText: EndOfText = (words, { numberOfLines }) =>
  IS_IOS && numberOfLines && hasMarks(words) ? { ellipsizeMode: 'clip' } : {}

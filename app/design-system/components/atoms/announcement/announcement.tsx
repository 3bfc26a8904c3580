import { txOrTextToText } from 'app/i18n/translate'
import { announce } from 'app/platform/accessibility/announce'
import { Children, isValidElement, type ReactNode, useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { TextProps } from '../text'
import type { AnnouncementProps } from './announcement.types'

/** Of the texts and buttons directly in it. */
const wordsIn = (content: ReactNode): string[] =>
  Children.toArray(content).flatMap((part) => {
    if (!isValidElement<TextProps>(part)) return typeof part === 'string' ? part : []
    return [txOrTextToText(part.props).trim(), ...wordsIn(part.props.children)].filter(Boolean)
  })

/**
 * What people must hear of as soon as it shows or changes. Android's live regions would be silent about a view that is
 * just being added, iOS has none: so its words are announced.
 */
export function Announcement({ onlyChanges = false, children, ...view }: AnnouncementProps) {
  const words = wordsIn(children).join('. ')
  const known = useRef(onlyChanges ? words : '')
  useEffect(() => {
    if (words && words !== known.current) announce(words)
    known.current = words
  }, [words])
  return <View {...view}>{children}</View>
}

import { txOrTextToText } from 'app/i18n/translate'
import { announce } from 'app/platform/accessibility/announce'
import { Children, isValidElement, type ReactNode, useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { TextProps } from '../text'
import type { AnnouncementProps } from './announcement.types'

/** All text in `content`, from strings and from `text` or `tx` props. Doesn't render the components in it. */
const wordsIn = (content: ReactNode): string[] =>
  Children.toArray(content).flatMap((part) => {
    if (!isValidElement<TextProps>(part)) return typeof part === 'string' ? part : []
    return [txOrTextToText(part.props).trim(), ...wordsIn(part.props.children)].filter(Boolean)
  })

/**
 * Makes screen readers announce its text when it appears or changes. In code, because Android's live regions ignore a
 * view that is just being added, and iOS has none.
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

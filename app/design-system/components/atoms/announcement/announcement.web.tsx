import { useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AnnouncementProps } from './announcement.types'

/** Milliseconds that screen readers need to notice a new live region. */
const NOTICE = 100

/** Screen readers announce a new alert, but only changes in a status: so its initial content is revealed later. */
export function Announcement({ role = 'status', onlyChanges = false, children, ...view }: AnnouncementProps) {
  const words = useRef<View>(null)
  const comesLater = role === 'status' && !onlyChanges
  useLayoutEffect(() => {
    const element = words.current as unknown as HTMLElement
    if (!comesLater) return
    element.setAttribute('aria-hidden', 'true')
    const timer = setTimeout(() => element.removeAttribute('aria-hidden'), NOTICE)
    return () => clearTimeout(timer)
  }, [comesLater])
  return (
    <View {...view} role={role}>
      <View ref={words} style={styles.words}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ words: { display: 'contents' } })

import { useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AnnouncementProps } from './announcement.types'

/** Milliseconds, in which screen readers take notice of a new region. */
const NOTICE = 100

/** A live region speaks of what changes in it, and an alert of itself: so the first words of a status come a moment later. */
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

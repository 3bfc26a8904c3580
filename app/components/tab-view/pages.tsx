import { SCREEN_WIDTH } from 'app/platform/constants'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native'

interface PagesProps {
  /** Of the page that is shown. */
  index: number
  /** Called when a swipe has come to rest on another page. */
  onChangeIndex: (index: number) => void
  swipeEnabled?: boolean
  pages: { key: string; content: ReactNode }[]
}

/** Pages side by side, each as wide as the pager. */
export function Pages({ index, onChangeIndex, swipeEnabled = true, pages }: PagesProps) {
  const pager = useRef<ScrollView>(null)
  const [width, setWidth] = useState(SCREEN_WIDTH)
  const resting = useRef(index)
  /** While the pager moves by itself it passes pages that nobody has chosen. */
  const isMoving = useRef(false)

  useEffect(() => {
    if (resting.current === index) return
    isMoving.current = true
    pager.current?.scrollTo({ x: index * width, animated: true })
  }, [index, width])

  const follow = ({ contentOffset }: NativeScrollEvent) => {
    const place = contentOffset.x / width
    const page = Math.round(place)
    if (Math.abs(place - page) > 0.01 || (isMoving.current && page !== index)) return
    isMoving.current = false
    if (page === resting.current) return
    resting.current = page
    if (page !== index) onChangeIndex(page)
  }
  const takeOver = () => {
    isMoving.current = false
  }

  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      bounces={false}
      scrollEnabled={swipeEnabled}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      onTouchStart={takeOver}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onContentSizeChange={() => pager.current?.scrollTo({ x: resting.current * width, animated: false })}
      contentOffset={{ x: index * width, y: 0 }}
      style={styles.pager}
    >
      {pages.map(({ key, content }, position) => (
        <View key={key} aria-hidden={position !== index} style={{ width }}>
          {content}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ pager: { flex: 1 } })

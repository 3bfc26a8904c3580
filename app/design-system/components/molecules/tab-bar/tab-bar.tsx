import { Reachable } from 'app/platform/accessibility/reachable'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type NativeScrollEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { SnapScroll } from '../../atoms/snap-scroll'
import { Text } from '../../atoms/text'
import { styles } from './tab-bar.styles'

interface TabRoute {
  key: string
  title: string
}

interface TabBarProps<Route extends TabRoute> {
  index?: number
  routes?: readonly Route[]
  setIndex?: (index: number) => void
  renderScene?: (route: Route) => ReactNode
  containerStyle?: StyleProp<ViewStyle>
  tabBarStyles?: StyleProp<ViewStyle>
}

/** Swipeable pages under a segmented control. */
export function TabBar<Route extends TabRoute>({
  index = 0,
  routes = [],
  setIndex,
  renderScene,
  containerStyle,
  tabBarStyles,
}: TabBarProps<Route>) {
  const pager = useAnimatedRef<Animated.ScrollView>()
  const offset = useScrollOffset(pager)
  const [width, setWidth] = useState(0)
  const shown = useRef(index)

  useEffect(() => {
    if (!width) return
    pager.current?.scrollTo({ x: index * width, animated: index !== shown.current })
    shown.current = index
  }, [pager, index, width])

  /** Reported once scrolling has settled, so that a press on a far tab doesn't select those in between. */
  const follow = ({ contentOffset }: NativeScrollEvent) => {
    const page = Math.round(contentOffset.x / width)
    if (Math.abs(contentOffset.x - page * width) > 1 || page === index) return
    shown.current = page
    setIndex?.(page)
  }

  const count = routes.length
  const indicator = useAnimatedStyle(
    () => ({ left: `${width ? (offset.value / width / count) * 100 : 0}%` as const }),
    [width, count],
  )

  return (
    <View style={[styles.container, containerStyle]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={[styles.row, tabBarStyles]}>
        <View style={styles.bar} accessibilityRole="tablist">
          <Animated.View style={[styles.indicator, { width: `${100 / count}%` }, indicator]} />
          {routes.map(({ key, title }, position) => (
            <PressableOpacity
              key={key}
              style={styles.tab}
              onPress={() => setIndex?.(position)}
              accessibilityRole="tab"
              aria-selected={position === index}
            >
              <Text
                text={title}
                numberOfLines={1}
                textAlign="center"
                fontPreset={position === index ? 'SUBBODY_MEDIUM' : 'SMALL_BOOK'}
                style={styles.label}
              />
            </PressableOpacity>
          ))}
        </View>
      </View>
      <SnapScroll
        ref={pager}
        pageWidth={width}
        style={styles.pages}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
      >
        {routes.map((route, position) => (
          <Reachable key={route.key} isReachable={position === index} style={styles.pages}>
            {renderScene?.(route)}
          </Reachable>
        ))}
      </SnapScroll>
    </View>
  )
}

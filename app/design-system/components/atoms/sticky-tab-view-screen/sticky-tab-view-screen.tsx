import { Screen, useTopInset } from 'app/components/screen'
import { type Tab, TabView } from 'app/components/tab-view'
import { useMeasuredHeight } from 'app/platform/views/measured-height'
import { themePalette } from 'app/theme'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { type ReactNode, use, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnimatedStyle } from 'react-native-reanimated'
import { LoadingView } from '../../screen-layout/loading-view'
import { ScrollsList, useScrollOfTab } from '../list'
import { StickyTabViewScreenContext } from './sticky-tab-view-screen-context'

type StickyTabViewScreenProps = {
  /** Doesn't scroll. */
  header?: ReactNode
  /** Scrolls away under the header. */
  topContent?: ReactNode
  tabs?: Tab[]
  initialRouteName?: string
  swipeEnabled?: boolean
  loading?: boolean
  statusBarColor?: string
  unsafe?: boolean
}

/** A screen with a collapsing header and sticky tabs. */
export const StickyTabViewScreen = observer(function StickyTabViewScreen({
  header,
  topContent,
  tabs = [],
  initialRouteName = tabs[0]?.name ?? '',
  swipeEnabled,
  loading = false,
  statusBarColor = themePalette.white,
  unsafe = true,
}: StickyTabViewScreenProps) {
  const { scroll, setFlatlistOffset } = use(StickyTabViewScreenContext)
  const topInset = useTopInset()
  const [headerHeight, headerProps] = useMeasuredHeight()
  const [topHeight, topProps] = useMeasuredHeight()
  const [tab, setTab] = useState(initialRouteName)
  const isMeasured = headerHeight !== undefined && topHeight !== undefined
  const height = isMeasured ? headerHeight + topHeight : 0

  useLayoutEffect(() => setFlatlistOffset?.(height), [height, setFlatlistOffset])
  useScrollOfTab(scroll.current, tab)

  const { current } = scroll
  const topMoves = useAnimatedStyle(
    () => ({ transform: [{ translateY: -clamp(current.value, 0, height) }] }),
    [current, height],
  )
  const tabsMove = useAnimatedStyle(
    () => ({ transform: [{ translateY: -clamp(current.value, 0, topHeight ?? 0) }] }),
    [current, topHeight],
  )

  return (
    <Screen statusBarColor={statusBarColor} unsafe={unsafe} disableKeyboardAvoidBehavior>
      <LoadingView loading={loading} flex={1} flexDirection="column">
        {/* Before the tabs, for screen readers and the keyboard; their `zIndex` keeps them on top. */}
        <ScrollsList
          {...headerProps}
          scroll={current}
          style={[styles.header, { backgroundColor: statusBarColor, paddingTop: topInset }]}
        >
          {header}
        </ScrollsList>
        <ScrollsList {...topProps} scroll={current} style={[styles.top, topMoves]}>
          {topContent}
        </ScrollsList>
        {tabs.length > 0 && isMeasured ? (
          <View style={StyleSheet.absoluteFill}>
            <TabView
              {...{ tabs, initialRouteName, swipeEnabled }}
              onTabFocus={({ target }) => setTab(nameOf(target))}
              tabBarStyle={[styles.tabs, { top: height }, tabsMove]}
            />
          </View>
        ) : null}
      </LoadingView>
    </Screen>
  )
})

/** Route keys start with the route's name and a "-". */
const nameOf = (key = '') => key.split('-')[0] ?? ''

const styles = StyleSheet.create({
  tabs: { zIndex: 2, backgroundColor: themePalette.white },
  header: { zIndex: 2 },
  top: { zIndex: 1, backgroundColor: themePalette.white },
})

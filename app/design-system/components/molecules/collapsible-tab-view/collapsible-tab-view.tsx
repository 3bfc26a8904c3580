import type { TxKey } from 'app/i18n/translate'
import { useMeasuredHeight } from 'app/platform/views/measured-height'
import { palette } from 'app/theme/design-system'
import { clamp } from 'app/utils/numbers'
import {
  Fragment,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { closeGaps, ScrollsList, useScrollOfTab } from '../../atoms/list'
import { Pager } from '../../atoms/pager'
import { StickyTabViewScreenContext } from '../../atoms/sticky-tab-view-screen'
import { CollapsibleTabBar } from './collapsible-tab-bar'
import { CollapsibleTabViewContext } from './collapsible-tab-view-context'

interface CollapsibleTab {
  /** Unique among the tabs. */
  name: string
  titleTx: TxKey
  /** A `FlatList` with `inStickyTabViewScreen`, `FeedList` with `inCollapsibleTabView`, or `TabScrollView`. */
  element: ReactNode
}

export interface CollapsibleTabViewHandle {
  jumpToTab(name: string): void
  getFocusedTab(): string
}

interface CollapsibleTabViewProps {
  tabs: readonly CollapsibleTab[]
  initialTabName?: string
  containerRef?: Ref<CollapsibleTabViewHandle>
  tabsContainerProps?: {
    renderHeader?: () => ReactNode
    containerStyle?: StyleProp<ViewStyle>
    onTabChange?: (change: { tabName: string }) => void
  }
  tabBarContainerStyle?: StyleProp<ViewStyle>
  /** Hides the tabs while they load; the header serves as a placeholder for the whole view. */
  isLoading?: boolean
}

/** Tabs below a header that scrolls away with the visible tab's content. */
export function CollapsibleTabView({
  tabs,
  initialTabName,
  containerRef,
  tabsContainerProps: { renderHeader, containerStyle, onTabChange } = {},
  tabBarContainerStyle,
  isLoading = false,
}: CollapsibleTabViewProps) {
  const scrollY = useSharedValue(0)
  const scroll = useRef(scrollY)
  const [height = 0, viewProps] = useMeasuredHeight()
  const [headerHeight = 0, headerProps] = useMeasuredHeight()
  const [flatlistOffset, topProps] = useMeasuredHeight()
  const context = useMemo(
    () => ({
      scroll,
      flatlistOffset: flatlistOffset ?? 0,
      minContentHeight: height + headerHeight,
      tabsHeight: (flatlistOffset ?? 0) - headerHeight,
    }),
    [flatlistOffset, height, headerHeight],
  )

  const [focused, setFocused] = useState(initialTabName)
  const index = Math.max(
    tabs.findIndex(({ name }) => name === focused),
    0,
  )
  const focusedTab = tabs[index]?.name ?? ''
  useScrollOfTab(scrollY, focusedTab)

  const prepare = () => closeGaps(scrollY, headerHeight)
  const show = (name?: string) => {
    if (name === undefined || name === focusedTab || !tabs.some((tab) => tab.name === name)) return
    prepare()
    setFocused(name)
    onTabChange?.({ tabName: name })
  }
  useImperativeHandle(containerRef, () => ({ jumpToTab: show, getFocusedTab: () => focusedTab }))

  const { setCurrentTabScrollY } = use(CollapsibleTabViewContext)
  useEffect(() => {
    setCurrentTabScrollY(scrollY)
    return () => setCurrentTabScrollY(null)
  }, [setCurrentTabScrollY, scrollY])

  const collapse = useAnimatedStyle(
    () => ({ transform: [{ translateY: -clamp(scrollY.value, 0, headerHeight) }] }),
    [headerHeight],
  )
  return (
    <View style={[styles.view, containerStyle]} {...viewProps}>
      {/* Comes first for screen readers and the keyboard. */}
      <ScrollsList {...topProps} scroll={scrollY} style={[styles.top, collapse]}>
        <View {...headerProps}>{renderHeader?.()}</View>
        {tabs.length > 0 ? (
          <CollapsibleTabBar
            {...{ tabs, index }}
            onTabPress={show}
            tabBarContainerStyle={[tabBarContainerStyle, isLoading && styles.hidden]}
          />
        ) : null}
      </ScrollsList>
      <StickyTabViewScreenContext value={context}>
        {/* Adjacent pages come into view as soon as a drag starts: their gaps must be closed before. */}
        <View style={styles.view} onTouchStart={prepare} onPointerDown={prepare}>
          {flatlistOffset === undefined ? null : (
            <Pager
              style={[styles.view, isLoading && styles.hidden]}
              index={index}
              onIndexChange={(page) => show(tabs[page]?.name)}
              pages={tabs.map(({ name, element }) => <Fragment key={name}>{element}</Fragment>)}
            />
          )}
        </View>
      </StickyTabViewScreenContext>
    </View>
  )
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  view: { flex: 1, overflow: 'hidden' },
  top: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, backgroundColor: palette.white },
})

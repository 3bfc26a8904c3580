import {
  CommonActions,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationHelpers,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native'
import { Pager } from 'app/design-system/components/atoms/pager'
import { useCloseOwnPage } from 'app/platform/navigation/close-own-page'
import { Fragment, type ReactElement, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export type TopTabOptions = {
  title?: string
  tabBarLabel?: string
  tabBarAccessibilityLabel?: string
  tabBarTestID?: string
}

type TopTabEvents = { tabPress: { data: undefined; canPreventDefault: true }; tabLongPress: { data: undefined } }

export type TopTabBarProps = {
  state: TabNavigationState<ParamListBase>
  descriptors: Record<string, { options: TopTabOptions }>
  navigation: NavigationHelpers<ParamListBase, TopTabEvents>
}

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  TopTabOptions,
  TopTabEvents,
  unknown
> & {
  tabBar: (props: TopTabBarProps) => ReactElement
  swipeEnabled?: boolean
  /** Renders each page lazily, when it is first shown. */
  lazy?: boolean
  style?: StyleProp<ViewStyle>
}

/** Tabs above swipeable pages. Back leaves the screen, not the tab. */
function TopTabNavigator({ tabBar, swipeEnabled, lazy = false, style, ...rest }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    TopTabEvents
  >(TabRouter, { ...rest, backBehavior: 'none', UNSTABLE_router: useCloseOwnPage() })

  const built = useRef(new Set<string>())
  const current = state.routes[state.index]
  if (current) built.current.add(current.key)

  const show = (index: number) => {
    const route = state.routes[index]
    if (route) navigation.dispatch({ ...CommonActions.navigate(route.name), target: state.key })
  }
  return render(
    <View style={[styles.fill, style]}>
      {tabBar({ state, descriptors, navigation })}
      <Pager
        style={styles.fill}
        index={state.index}
        onIndexChange={show}
        swipeEnabled={swipeEnabled}
        pages={state.routes.map(({ key }) => (
          <Fragment key={key}>{!lazy || built.current.has(key) ? descriptors[key]?.render() : null}</Fragment>
        ))}
      />
    </View>,
  )
}

interface Types {
  ParamList: ParamListBase
  NavigatorID: undefined
  State: TabNavigationState<ParamListBase>
  ScreenOptions: TopTabOptions
  EventMap: TopTabEvents
  NavigationList: Record<string, NavigationProp<ParamListBase>>
  Navigator: typeof TopTabNavigator
}

export const TopTabs: TypedNavigator<Types> = createNavigatorFactory(TopTabNavigator)()

const styles = StyleSheet.create({ fill: { flex: 1 } })

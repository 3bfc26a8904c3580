import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native'
import { useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { NavigationTabBar, type NavigationTabBarProps, type TabEvents, type TabOptions } from '../navigation-tab-bar'
import { Pages } from './pages'

type State = TabNavigationState<ParamListBase>

interface Looks {
  /** A page is built when it is first shown. */
  lazy?: boolean
  swipeEnabled?: boolean
  style?: StyleProp<ViewStyle>
  tabBarStyle?: NavigationTabBarProps['style']
}

type Props = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  State,
  TabOptions,
  TabEvents,
  NavigationProp<ParamListBase>
> &
  Looks

function TopTabs({ lazy = false, swipeEnabled, style, tabBarStyle, ...options }: Props) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
  >(TabRouter, { ...options, backBehavior: 'none' })
  const seen = useRef(new Set<string>()).current
  const shown = state.routes[state.index]?.key
  if (shown) seen.add(shown)

  return (
    <NavigationContent>
      <View style={style}>
        <NavigationTabBar {...{ state, descriptors, navigation }} style={tabBarStyle} />
        <Pages
          index={state.index}
          onChangeIndex={(index) => navigation.navigate(state.routeNames[index] ?? '')}
          swipeEnabled={swipeEnabled}
          pages={state.routes.map(({ key }) => ({
            key,
            content: lazy && !seen.has(key) ? null : descriptors[key]?.render(),
          }))}
        />
      </View>
    </NavigationContent>
  )
}

/** Tabs at the top, inside a screen. Going back leaves the screen instead of changing tabs. */
export const createTopTabNavigator = createNavigatorFactory(TopTabs)

import { type EventArg, NavigationRouteContext } from '@react-navigation/native'
import { type ComponentType, use } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { NavigationTabBar, type TabBarStyle } from './navigation-tab-bar'
import { type TopTabOptions, TopTabs } from './top-tabs'

export type Tab = {
  title: string
  /** Unique among the tabs. */
  name: string
  component: ComponentType
  options?: TopTabOptions
}

type TabViewProps = {
  tabs: Tab[]
  initialRouteName?: string
  /** `preventDefault` stops the tab change. */
  onTabPress?: (event: EventArg<'tabPress', true>) => void
  /** The event's `target` starts with the tab's name. */
  onTabFocus?: (event: EventArg<'focus'>) => void
  lazy?: boolean
  swipeEnabled?: boolean
  style?: StyleProp<ViewStyle>
  tabBarStyle?: TabBarStyle
}

/** Top tabs within a screen. Pages get the screen's params, and its key as `parentKey`. */
export function TabView({ tabs, onTabPress, onTabFocus, tabBarStyle, ...navigator }: TabViewProps) {
  const host = use(NavigationRouteContext)
  return (
    <TopTabs.Navigator {...navigator} tabBar={(bar) => <NavigationTabBar {...bar} style={tabBarStyle} />}>
      {tabs.map(({ name, title, component, options }) => (
        <TopTabs.Screen
          key={name}
          name={name}
          component={component}
          options={{ title, tabBarLabel: title, ...options }}
          initialParams={{ ...host?.params, parentKey: host?.key }}
          listeners={{ tabPress: (event) => onTabPress?.(event), focus: (event) => onTabFocus?.(event) }}
        />
      ))}
    </TopTabs.Navigator>
  )
}

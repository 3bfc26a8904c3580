import { type EventArg, useRoute } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { NavigationTabBarProps, TabOptions } from '../navigation-tab-bar'
import { createTopTabNavigator } from './tab-navigator'

export interface Tab {
  /** The label on the bar. */
  title: string
  /** Unique within the view. */
  name: string
  options?: TabOptions
  component: ComponentType
}

export interface TabViewProps {
  tabs: readonly Tab[]
  /** The first tab unless given. */
  initialRouteName?: string
  /** `preventDefault` of the event stops the switch. */
  onTabPress?: (event: EventArg<'tabPress', true, undefined>) => void
  onTabFocus?: (event: EventArg<'focus', false, undefined>) => void
  /** A page is built when it is first shown, not at once. */
  lazy?: boolean
  swipeEnabled?: boolean
  style?: StyleProp<ViewStyle>
  tabBarStyle?: NavigationTabBarProps['style']
}

const { Navigator, Screen } = createTopTabNavigator()

/** A screen's own tabs. Each page gets the screen's params and, as `parentKey`, the key of its route. */
export function TabView({ tabs, onTabPress, onTabFocus, style, ...navigator }: TabViewProps) {
  const { key: parentKey, params } = useRoute()
  return (
    <Navigator {...navigator} style={[styles.view, style]}>
      {tabs.map(({ name, title, options, component }) => (
        <Screen
          key={name}
          name={name}
          component={component}
          options={{ title, ...options }}
          initialParams={{ ...params, parentKey }}
          listeners={{ tabPress: onTabPress, focus: onTabFocus }}
        />
      ))}
    </Navigator>
  )
}

const styles = StyleSheet.create({ view: { flex: 1 } })

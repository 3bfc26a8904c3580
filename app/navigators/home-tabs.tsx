import { BottomTabBar, type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { type RouteProp, useRoute } from '@react-navigation/native'
import { BottomTabButton, type Tab } from 'app/design-system/components/molecules/bottom-tab-button'
import { returnToTab } from 'app/go-to/home'
import { IS_WEB } from 'app/platform/constants'
import { useCloseOwnPage } from 'app/platform/navigation/close-own-page'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import type { Inside, Route, Routes } from './route'
import { screenLayout } from './screen-layout'

export const tabs = <Table extends Routes>(routes: Table): Route<Inside<Table>> => {
  const { Navigator, Screen } = createBottomTabNavigator()
  const BottomTabNavigator = () => (
    <Navigator
      // Back returns to the tab that this home was opened with, then leaves it.
      initialRouteName={useOpenedTab()}
      backBehavior="initialRoute"
      screenListeners={({ route, navigation }) => ({
        tabPress() {
          // Pressing the active tab opens its first page, which a home pushed for a profile or community lacks.
          const { screen } = (route.params ?? {}) as { screen?: string }
          const { name } = route
          if (screen && navigation.isFocused() && (name === 'Home Tab' || name === 'Discover Tab')) returnToTab(name)
        },
      })}
      UNSTABLE_router={useCloseOwnPage()}
      screenLayout={screenLayout}
      tabBar={(bar) => (
        <View role="navigation" style={below}>
          <BottomTabBar {...bar} descriptors={atBottom(bar.descriptors)} />
        </View>
      )}
      screenOptions={{
        headerShown: false,
        // Never shown. Without it, the library would compute one with code that the web build leaves out.
        tabBarInactiveTintColor: palette.grey,
        tabBarPosition: IS_WEB ? 'top' : 'bottom',
        tabBarStyle: { paddingHorizontal: moderateScale(20) + usePageColumn().margin },
      }}
    >
      {Object.entries(routes).map(([name, { getComponent }]) => (
        <Screen
          key={name}
          name={name}
          getComponent={() => getComponent(name)}
          options={{
            tabBarButton: ({ onPress, 'aria-selected': isSelected }) => (
              <BottomTabButton tab={keyOf(name)} isSelected={isSelected} onPress={onPress} />
            ),
          }}
        />
      ))}
    </Navigator>
  )
  return { getComponent: () => BottomTabNavigator }
}

/**
 * In browsers the tab bar comes before the page, since keyboard users would never get past an endless feed. This still
 * shows it at the bottom.
 */
const below = { order: 1 } as ViewStyle
const atBottom = (descriptors: BottomTabBarProps['descriptors']) =>
  Object.fromEntries(
    Object.entries(descriptors).map(([key, descriptor]): [string, typeof descriptor] => [
      key,
      { ...descriptor, options: { ...descriptor.options, tabBarPosition: 'bottom' } },
    ]),
  )

const useOpenedTab = () => {
  const { params } = useRoute<RouteProp<Record<string, { screen?: string } | undefined>>>()
  return useState(params?.screen)[0]
}

/** "Home Tab" → "home" */
const keyOf = (name: string) => name.replace(' Tab', '').toLowerCase() as Tab

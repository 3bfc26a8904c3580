import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { BottomTabButton, type Tab } from 'app/design-system/components/molecules/bottom-tab-button'
import { freezeCovered } from 'app/platform/covered-screens'
import { moderateScale } from 'app/theme/scale'
import type { Inside, Route, Routes } from './route'

export const tabs = <Table extends Routes>(routes: Table): Route<Inside<Table>> => {
  const { Navigator, Screen } = createBottomTabNavigator()
  const BottomTabNavigator = () => (
    <Navigator
      screenLayout={freezeCovered}
      screenOptions={{ headerShown: false, tabBarStyle: { paddingHorizontal: moderateScale(20) } }}
    >
      {Object.entries(routes).map(([name, { getComponent }]) => (
        <Screen
          key={name}
          name={name}
          getComponent={getComponent}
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

/** "Home Tab" → "home" */
const keyOf = (name: string) => name.replace(' Tab', '').toLowerCase() as Tab

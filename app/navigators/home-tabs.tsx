import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { Inside, Route, Routes } from './route'

export const tabs = <Table extends Routes>(routes: Table): Route<Inside<Table>> => {
  const { Navigator, Screen } = createBottomTabNavigator()
  const BottomTabNavigator = () => (
    <Navigator screenOptions={{ headerShown: false }}>
      {Object.entries(routes).map(([name, { getComponent }]) => (
        <Screen key={name} name={name} getComponent={getComponent} options={{ title: name.replace(' Tab', '') }} />
      ))}
    </Navigator>
  )
  return { getComponent: () => BottomTabNavigator }
}

import { createDrawerNavigator } from '@react-navigation/drawer'
import type { Inside, Route, Routes } from './route'

/** What the signed-in person lives in, with the people they know in a drawer beside it. */
export const drawer = <Table extends Routes>(routes: Table): Route<Inside<Table>> => {
  const { Navigator, Screen } = createDrawerNavigator()
  const HomeNavigator = () => (
    <Navigator screenOptions={{ headerShown: false, drawerType: 'slide', drawerStyle: { width: '93%' } }}>
      {Object.entries(routes).map(([name, { getComponent }]) => (
        <Screen key={name} name={name} getComponent={getComponent} />
      ))}
    </Navigator>
  )
  return { getComponent: () => HomeNavigator }
}

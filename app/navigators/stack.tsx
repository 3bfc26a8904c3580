import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useCloseOwnPage } from 'app/platform/navigation/close-own-page'
import type { Inside, Route, Routes } from './route'
import { screenLayout } from './screen-layout'

interface Options extends NativeStackNavigationOptions {
  /** The first route by default. */
  initialRouteName?: string
}

/** A stack navigator without headers: every screen renders its own bar. */
export const stack = <Table extends Routes>(
  routes: Table,
  { initialRouteName, ...options }: Options = {},
): Route<Inside<Table>> => {
  const { Navigator, Screen } = createNativeStackNavigator()
  const StackNavigator = () => (
    <Navigator
      UNSTABLE_router={useCloseOwnPage()}
      screenLayout={screenLayout}
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false, ...options }}
    >
      {Object.entries(routes).map(([name, route]) => (
        <Screen key={name} name={name} getComponent={() => route.getComponent(name)} options={route.options} />
      ))}
    </Navigator>
  )
  return { getComponent: () => StackNavigator, isSwiped: options.gestureEnabled !== false }
}

import { createDrawerNavigator, type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer'
import { late } from 'app/late/late'
import { View } from 'react-native'
import type { Inside, Route, Routes } from './route'

const SocialSideBar = late(() => import('app/screens/social-side-bar'), 'SocialSideBar', null)

/** A closed drawer lies beside the screen, where nobody should come upon it by keyboard or voice. */
const Content = (props: DrawerContentComponentProps) => (
  <View style={{ flex: 1 }} aria-hidden={useDrawerStatus() === 'closed'}>
    <SocialSideBar {...props} />
  </View>
)

/** What the signed-in person lives in, with the people they know in a drawer beside it. */
export const drawer = <Table extends Routes>(routes: Table): Route<Inside<Table>> => {
  const { Navigator, Screen } = createDrawerNavigator()
  const HomeNavigator = () => (
    <Navigator
      drawerContent={(props) => <Content {...props} />}
      screenOptions={{
        headerShown: false,
        drawerType: 'slide',
        drawerStyle: { width: '93%', borderRadius: 0 },
      }}
    >
      {Object.entries(routes).map(([name, { getComponent }]) => (
        <Screen key={name} name={name} getComponent={() => getComponent(name)} />
      ))}
    </Navigator>
  )
  return { getComponent: () => HomeNavigator }
}

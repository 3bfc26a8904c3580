import { NavigationContainer, type NavigationContainerProps } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import type { ContainerRef } from './root-navigation'
import type { Routes } from './route'
import { signedInRoutes, signedOutRoutes } from './routes'

const Stack = createNativeStackNavigator()

const getStack = (showAuthFlow: boolean): Routes => (showAuthFlow ? signedOutRoutes : signedInRoutes)

/** Signing in or out exchanges all routes, so nothing of the other side stays open. */
const RootStack = observer(() => {
  const { navigationStore } = useStores()
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {Object.entries(getStack(navigationStore.showAuthFlow)).map(([name, route]) => (
        <Stack.Screen key={name} name={name} getComponent={route.getComponent} options={route.options} />
      ))}
    </Stack.Navigator>
  )
})

export const RootNavigator = ({
  ref,
  ...container
}: Omit<NavigationContainerProps, 'children'> & { ref: ContainerRef }) => {
  const { navigationStore } = useStores()
  return (
    <NavigationContainer ref={ref} onReady={() => navigationStore.setIsNavigationReady(true)} {...container}>
      <RootStack />
    </NavigationContainer>
  )
}

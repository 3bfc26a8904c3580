import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'

const Stack = createNativeStackNavigator()

/** For components that read the current route. */
export const InNavigator = ({ children }: { children: ReactNode }) => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="screen">{() => children}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
)

import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { TopLayer } from './top-layer'

const Stack = createNativeStackNavigator()
const Nothing = () => null
const WithLayer = () => (
  <TopLayer isVisible>
    <Text>A badge</Text>
  </TopLayer>
)

test('a layer goes when another page covers its own, and returns with it', async () => {
  const ref = createNavigationContainerRef<{ first: undefined; second: undefined }>()
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        <Stack.Screen name="first" component={WithLayer} />
        <Stack.Screen name="second" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await screen.findByText('A badge')
  await act(async () => ref.navigate('second'))
  for (const part of document.querySelectorAll('div')) fireEvent.animationEnd(part) // it has faded out
  expect(screen.queryByText('A badge')).toBeNull()
  await act(async () => ref.goBack())
  await screen.findByText('A badge')
})

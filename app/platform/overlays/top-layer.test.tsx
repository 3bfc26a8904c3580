import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { type ReactNode, useEffect, useRef } from 'react'
import { Text, TextInput } from 'react-native'
import { TopLayer } from './top-layer'
import type { TopLayerModule } from './top-layer.types'

jest.mock('../inputs/hide-keyboard', () => jest.requireActual('../inputs/hide-keyboard.ts'))

const iPhone: TopLayerModule = jest.requireActual('./top-layer.ios.tsx')

const Stack = createNativeStackNavigator()
const Nothing = () => null
const WithLayer = () => (
  <TopLayer isVisible>
    <Text>A badge</Text>
  </TopLayer>
)

test('an overlay hides when another page covers its own, and returns with it', async () => {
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

const Field = ({ label }: { label: string }) => {
  const field = useRef<TextInput>(null)
  useEffect(() => field.current?.focus(), [])
  return <TextInput ref={field} accessibilityLabel={label} />
}

test('on iPhones, an overlay that opens closes the page’s keyboard, but not that of its own field', () => {
  const page = (layer?: ReactNode) => (
    <>
      <Field label="Message" />
      <iPhone.TopLayer isVisible={Boolean(layer)}>{layer}</iPhone.TopLayer>
    </>
  )
  const { rerender } = render(page())
  expect(document.activeElement).toBe(screen.getByLabelText('Message'))
  rerender(page(<Text>Connect?</Text>))
  expect(document.activeElement).toBe(document.body)
  rerender(page())
  rerender(page(<Field label="First name" />))
  expect(document.activeElement).toBe(screen.getByLabelText('First name'))
})

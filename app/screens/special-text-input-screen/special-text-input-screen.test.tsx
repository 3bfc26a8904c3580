import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { showAlert } from 'app/platform/overlays/dialogs'
import { SpecialTextInputScreen } from './special-text-input-screen'

type Params = NonNullable<RouteParams['specialTextInputScreen']>

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))

const Stack = createNativeStackNavigator<RouteParams>()

// The navigators warn about the function in the params, which is intended here.
beforeAll(() => void jest.spyOn(console, 'warn').mockImplementation())

/** The page, opened from another one. */
const open = (params: Partial<Params>) => {
  const routes = [{ name: 'homeStack' }, { name: 'specialTextInputScreen', params }]
  render(
    <RootStoreProvider value={RootStoreModel.create({}, new Environment())}>
      <NavigationContainer initialState={{ index: 1, routes }}>
        <Stack.Navigator>
          <Stack.Screen name="homeStack">{() => null}</Stack.Screen>
          <Stack.Screen name="specialTextInputScreen" component={SpecialTextInputScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreProvider>,
  )
  const field = screen.getByRole<HTMLInputElement>('textbox')
  return {
    field,
    type: (value: string) => fireEvent.change(field, { target: { value } }),
    pressDone: () => act(async () => void fireEvent.click(screen.getByText('Done'))),
  }
}

test.each([
  ['unchanged', 'Night Owls'],
  ['emptied', ''],
])('Done goes back without saving a text that is %s', async (_, value) => {
  const handleDone = jest.fn()
  const { field, type, pressDone } = open({ initialValue: 'Night Owls', handleDone })
  if (value !== field.value) type(value)
  await pressDone()
  expect(screen.queryByRole('textbox')).toBeNull()
  expect(handleDone).not.toHaveBeenCalled()
})

test('an emptied text is saved where its caller allows it', async () => {
  const handleDone = jest.fn()
  const { type, pressDone } = open({ initialValue: 'Night Owls', canBeEmpty: true, handleDone })
  type('')
  await pressDone()
  expect(handleDone).toHaveBeenCalledWith('', expect.any(Function), expect.any(Function))
})

test('Done closes the page even if a restart has lost the callback', async () => {
  const { type, pressDone } = open({})
  type('Night Owls')
  await pressDone()
  expect(screen.queryByRole('textbox')).toBeNull()
})

test('a rejected text stays, with its error until it is edited', async () => {
  const handleDone = jest.fn<void, Parameters<NonNullable<Params['handleDone']>>>((_text, setLoading, setErrorTx) => {
    setLoading(true)
    setErrorTx('common.somethingWentWrong')
  })
  const { field, type, pressDone } = open({ initialValue: 'Night Owls', handleDone })
  type('Night Foxes')
  await pressDone()
  expect(handleDone).toHaveBeenCalledWith('Night Foxes', expect.any(Function), expect.any(Function))
  expect(screen.queryByText('Done')).toBeNull()
  expect(screen.getByRole('alert').textContent).toBeTruthy()

  act(() => handleDone.mock.calls[0]?.[1](false))
  type('Red Foxes')
  expect(field.value).toBe('Red Foxes')
  expect(screen.queryByRole('alert')).toBeNull()
  expect(screen.getByText('Done')).toBeTruthy()
})

test('the characters left are counted as the field counts them', () => {
  const { type } = open({ multiline: true, maxLength: 110 })
  type('12345678🦉')
  expect(screen.getByText('100 characters left')).toBeTruthy()
})

test('discarding unsaved text needs confirmation; an error after leaving the page still shows an alert', async () => {
  const handleDone = jest.fn<void, Parameters<NonNullable<Params['handleDone']>>>()
  const { type, pressDone } = open({ headerTx: 'common.search', handleDone })
  const goBack = () => act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Back' })))
  type('Night Foxes')
  await goBack()
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(['Leave this page?'])

  await pressDone()
  await goBack()
  expect(screen.queryByRole('textbox')).toBeNull()
  act(() => handleDone.mock.calls[0]?.[2]('errors.USERNAME_TAKEN'))
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe('Sorry that username is taken. Please try again.')
})

import { NavigationContext } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react'
import { showGeneralAlert } from 'app/dialogs/alerts'
import type { ComponentProps } from 'react'
import { NavBarBackButton } from './accessories'

jest.mock('app/dialogs/alerts')

const goBack = jest.fn()

const press = (props: ComponentProps<typeof NavBarBackButton>) => {
  render(
    <NavigationContext value={{ goBack } as never}>
      <NavBarBackButton {...props} />
    </NavigationContext>,
  )
  fireEvent.click(screen.getByRole('button', { name: 'Back' }))
}

beforeEach(() => jest.clearAllMocks())

test('the back button goes back', () => {
  press({})
  expect(goBack).toHaveBeenCalledTimes(1)
})

test('the back button can ask for confirmation, and leaves only once it is given', () => {
  press({ promptBeforeGoingBack: true })
  expect(goBack).not.toHaveBeenCalled()
  const [leave, cancel] = jest.mocked(showGeneralAlert).mock.calls[0]?.[0].buttons ?? []
  cancel?.onPress?.()
  expect(goBack).not.toHaveBeenCalled()
  leave?.onPress?.()
  expect(goBack).toHaveBeenCalledTimes(1)
})

test('a custom onPress replaces both the prompt and going back', () => {
  const onPress = jest.fn()
  press({ onPress, promptBeforeGoingBack: true })
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(showGeneralAlert).not.toHaveBeenCalled()
  expect(goBack).not.toHaveBeenCalled()
})

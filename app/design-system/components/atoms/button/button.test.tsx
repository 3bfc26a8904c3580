import { fireEvent, render, screen } from '@testing-library/react'
import { Button } from './button'

test('a loading or disabled button ignores presses', () => {
  const onPress = jest.fn()
  const { rerender } = render(<Button text="Join" loading onPress={onPress} />)
  fireEvent.click(screen.getByRole('button'))
  rerender(<Button text="Join" disabled onPress={onPress} />)
  fireEvent.click(screen.getByRole('button'))
  expect(onPress).not.toHaveBeenCalled()

  rerender(<Button text="Join" onPress={onPress} />)
  fireEvent.click(screen.getByRole('button', { name: 'Join' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})

import { act, fireEvent, render, screen } from '@testing-library/react'
import { TooltipButton } from './tooltip-button'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a tooltip hides itself, and shows for its full time when reopened', () => {
  render(<TooltipButton text="Why?" />)
  const press = () => fireEvent.click(screen.getByRole('button'))
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const isShown = () => screen.queryByText('Why?') !== null

  press()
  pass(5000)
  press()
  expect(isShown()).toBe(false)
  press()
  pass(6999)
  expect(isShown()).toBe(true)
  pass(1)
  expect(isShown()).toBe(false)
})

import { act, render, screen } from '@testing-library/react'
import { LoadingView } from './loading-view'

test('content can’t be pressed before it shows', () => {
  jest.useFakeTimers()
  const view = (loading: boolean) => <LoadingView loading={loading} fadeOutDelay={1000} testID="view" />
  const { rerender } = render(view(true))
  rerender(view(false))
  const takesPresses = () => getComputedStyle(screen.getByTestId('view').lastElementChild as Element).pointerEvents
  act(() => jest.advanceTimersByTime(990))
  expect(takesPresses()).toBe('auto')
  act(() => jest.advanceTimersByTime(20))
  expect(takesPresses()).toBe('none')
})

import { act, render } from '@testing-library/react'
import { ConfirmationOverlay } from './confirmation-overlay'

test('a confirmation overlay calls onHide once per showing, unless it is hidden earlier', () => {
  jest.useFakeTimers()
  const onHide = jest.fn()
  const overlay = (isVisible: boolean) => <ConfirmationOverlay interval={2} isVisible={isVisible} onHide={onHide} />
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

  const { rerender, unmount } = render(overlay(true))
  wait(1999)
  expect(onHide).not.toHaveBeenCalled()
  wait(5000)
  expect(onHide).toHaveBeenCalledTimes(1)

  rerender(overlay(false))
  rerender(overlay(true))
  wait(1500)
  rerender(overlay(false))
  wait(5000)
  expect(onHide).toHaveBeenCalledTimes(1)

  rerender(overlay(true))
  wait(1500)
  unmount()
  wait(5000)
  expect(onHide).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

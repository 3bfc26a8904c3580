import { act, render, screen } from '@testing-library/react'
import { useEffect } from 'react'
import { useToast } from './toast'

test('a toast shown in the background is still there on return', () => {
  jest.useFakeTimers()
  const state = jest.spyOn(document, 'visibilityState', 'get')
  const show = (visibility: DocumentVisibilityState) =>
    act(() => {
      state.mockReturnValue(visibility)
      document.dispatchEvent(new Event('visibilitychange'))
    })
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
  const Page = () => {
    const { toast, showToast } = useToast()
    useEffect(() => showToast('common.saved'), [showToast])
    return toast
  }

  render(<Page />)
  show('hidden')
  wait(60_000)
  show('visible')
  expect(screen.getByText('Saved')).toBeTruthy()
  wait(2000)
  expect(screen.queryByText('Saved')).toBeNull()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

import { act, render, screen } from '@testing-library/react'
import type { Event } from 'app/models/event-store/event'
import { EventJoinByChip } from './event-join-by-chip'

test('"Join by" disappears as soon as registration closes', () => {
  jest.useFakeTimers()
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000)
  render(<EventJoinByChip event={{ join_closes_at: inMinutes(2), end_timestamp: inMinutes(60) } as Event} />)
  screen.getByText(/^Join by/)
  act(() => jest.advanceTimersByTime(121_000))
  screen.getByText('Registration Closed')
  expect(screen.queryByText(/^Join by/)).toBeNull()
})

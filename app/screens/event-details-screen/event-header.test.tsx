import { render } from '@testing-library/react'
import type { Event } from 'app/models/event-store/event'
import { EventHeader } from './event-header'

test('media of a type that only newer versions know doesn’t replace the event’s picture', () => {
  const event = { img_url: 'cup.png', spotlightMedia: [{ id: 'new', type: 'poll' }], published: true }
  const { container } = render(<EventHeader event={event as unknown as Event} />)
  expect(container.querySelector('img')?.src).toContain('cup.png')
})

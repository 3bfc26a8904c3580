import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import type { Event } from 'app/models/event-store/event'
import { PaginationInfoModel } from 'app/models/helpers/pagination'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { EventFeed } from './event-feed'

test('failed ongoing events can be retried even when past events are complete', async () => {
  const ongoing = PaginationInfoModel.create()
  ongoing.fail()
  const page = {
    pastEvents: [{ id: 'cup', name: 'Last Cup' } as Event],
    pastEventsPagination: PaginationInfoModel.create({ isEndOfFeed: true }),
    ongoingEvents: [],
    ongoingEventsPagination: ongoing,
    upcomingEvents: [],
    upcomingEventsPagination: PaginationInfoModel.create(),
    fetchPastEvents: jest.fn(),
    refreshEvents: jest.fn(async () => ({ kind: 'server' })),
  }
  screens.eventDetailsScreen = () => <EventFeed page={page} renderEvent={({ name }) => <p>{name}</p>} />
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  screen.getByText('Last Cup')
  page.refreshEvents.mockClear()
  await app.do(() => fireEvent.click(screen.getByText('Try again')))
  expect(page.refreshEvents).toHaveBeenCalledTimes(1)
})

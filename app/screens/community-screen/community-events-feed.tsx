import { EventFeed } from 'app/components/event-cards/event-feed'
import type { Event } from 'app/models/event-store/event'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { EventItem } from './event-item'

/** The community's events in one list: unpublished, ongoing, upcoming, past. */
export const CommunityEventsFeed = observer(function CommunityEventsFeed() {
  const page = useParentScreenModel('Community')
  const hasDrafts = useStores().communityStore.checkCommunityPermissions(page.communityId, 'manage_community')
  return (
    <EventFeed
      page={page}
      unpublishedEvents={page.unpublishedEvents}
      missesUnpublished={hasDrafts && page.unpublishedEventsPagination.hasFailed}
      renderEvent={renderEvent}
    />
  )
})

const renderEvent = (event: Event) => <EventItem event={event} />

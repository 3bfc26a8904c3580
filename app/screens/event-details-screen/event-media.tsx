import { PostFeed } from 'app/components/post-feed'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { EventDetailsScreenContext } from './event-details-context'

export const EventMedia = observer(function EventMedia() {
  const { eventId, key } = use(EventDetailsScreenContext)
  const { eventStore } = useStores()
  const event = eventStore.getEvent(eventId)
  if (!event) return null
  return (
    <PostFeed
      shownIn={{ eventId }}
      feedData={event.mediaForKey(key)}
      fetchFeedContent={() => event.fetchMedia(key)}
      refreshFeedContent={() => event.refreshMedia(key)}
      isLoading={event.isLoadingForKey(key) ?? false}
      isRefreshing={event.isRefreshingForKey(key) ?? false}
      hasFailed={event.paginationInfoForKey(key)?.hasFailed}
      isEndOfFeed={event.isEndOfFeedForKey(key) ?? false}
      emptyTx="eventDetails.noEventMedia"
    />
  )
})

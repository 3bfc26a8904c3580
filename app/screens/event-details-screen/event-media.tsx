import { FeedList } from 'app/components/feed-list'
import { GenericMedia } from 'app/components/media'
import { MediaActionMenu } from 'app/components/media-action-menu'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use, useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EventDetailsScreenContext } from './event-details-context'

/** The posts about the event. */
export const EventMedia = observer(function EventMedia() {
  const { eventId, key } = use(EventDetailsScreenContext)
  const { contentStore, eventStore } = useStores()
  const event = eventStore.getEvent(eventId)
  /** The post whose menu is open. */
  const [post, setPost] = useState<UserMedia>()

  const renderItem = useCallback(
    ({ item }: { item: UserMedia }) => (
      <GenericMedia
        item={item}
        handleItemHeaderButtonPress={setPost}
        markViewed={() => contentStore.setUserContentViewed('user-media', item.id)}
        containerStyle={styles.post}
      />
    ),
    [contentStore],
  )
  if (!event) return null
  return (
    <>
      <FeedList
        inCollapsibleTabView
        feedData={event.mediaForKey(key)}
        renderItem={renderItem}
        renderItemSeparator={Separator}
        fetchFeedContent={() => event.fetchMedia(key)}
        refreshFeedContent={() => event.refreshMedia(key)}
        isLoading={event.isLoadingForKey(key) ?? false}
        isRefreshing={event.isRefreshingForKey(key) ?? false}
        isEndOfFeed={event.isEndOfFeedForKey(key) ?? false}
        handleItemViewed={({ id }) => contentStore.setUserContentViewed('user-media', id)}
        emptyTx="eventDetails.noEventMedia"
        showsVerticalScrollIndicator={false}
      />
      <MediaActionMenu item={post} eventId={eventId} onClose={() => setPost(undefined)} />
    </>
  )
})

const Separator = () => <View style={styles.line} />

const styles = StyleSheet.create({
  post: { paddingHorizontal: moderateScale(15) },
  line: {
    width: '90%',
    height: StyleSheet.hairlineWidth,
    alignSelf: 'center',
    marginVertical: moderateScale(6),
    backgroundColor: palette.lightGreyV2,
  },
})

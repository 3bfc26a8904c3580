import { NavigationContext } from '@react-navigation/native'
import { goToEventDetailsScreen } from 'app/go-to'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { EventShareCard } from './event-share-card'
import type { MediaBodyProps } from './generic-media.types'
import { MediaContentRemoved } from './media-notices'

export const MediaEventShare = observer(function MediaEventShare({
  item: { eventShare },
  markViewed,
  disableTouches,
  onLongPress,
  mediaBorderRadius,
  headerBackgroundColor,
}: MediaBodyProps) {
  const navigation = use(NavigationContext)
  if (!eventShare) return <MediaContentRemoved headerBackgroundColor={headerBackgroundColor} />

  const open = () => {
    markViewed?.()
    if (!disableTouches) goToEventDetailsScreen(navigation, { eventId: eventShare.id })
  }
  return (
    <EventShareCard event={eventShare} onPress={open} onLongPress={onLongPress} mediaBorderRadius={mediaBorderRadius} />
  )
})

import { NavigationContext } from '@react-navigation/native'
import type { TaggedScreenItem } from 'app/components/media'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Image } from 'app/design-system/components/atoms/image'
import { Panel } from 'app/design-system/components/molecules/panel'
import { goToEventDetailsScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'

function getStatus(event?: Event) {
  if (event?.hasEnded) return { subTitleTx: 'communityEvents.ended', subTitleColor: 'darkGrey' } as const
  if (event?.hasStarted) return { subTitleTx: 'communityEvents.ongoing', subTitleColor: 'onlineGreen' } as const
  return { subTitleTx: 'communityEvents.upcoming', subTitleColor: 'tolvaBlue' } as const
}

export const TaggedEventRow = observer(function TaggedEventRow({ item }: { item: TaggedScreenItem }) {
  const { communityStore, eventStore } = useStores()
  const navigation = use(NavigationContext)
  const event = eventStore.getEvent(item.id)
  const communityId = event?.community_id ?? ''
  const community = communityStore.communities.get(communityId) ?? communityStore.communityById(communityId)
  return (
    <Panel
      leftComponent={
        <View>
          <Image source={item.iconSource} style={styles.picture} />
          <CommunityAvatar
            size={16}
            source={community?.img_url}
            communityName={community?.name}
            containerStyle={styles.community}
          />
        </View>
      }
      titleText={item.title.toUpperCase()}
      titleNumberOfLines={2}
      {...getStatus(event)}
      rightIcon="grayCarrot"
      onPress={() => goToEventDetailsScreen(navigation, { eventId: item.id })}
    />
  )
})

const HEIGHT = moderateScale(42)

const styles = StyleSheet.create({
  picture: { width: (HEIGHT * 16) / 9, height: HEIGHT, borderRadius: 6, backgroundColor: palette.passiveGrey },
  community: { position: 'absolute', right: -4, bottom: -4 },
})

import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goToCommunityScreen, goToEventDetailsScreen } from 'app/go-to'
import type { Navigation } from 'app/go-to/steps'
import type { TxKey } from 'app/i18n/translate'
import type { Community } from 'app/models/community-store/community'
import type { Event } from 'app/models/event-store/event'
import type { Game } from 'app/models/game-store/game'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { styles } from './section.styles'

interface SectionProps {
  game: Game
  communities: Community[]
  events: Event[]
  navigation: Navigation
}

/** The communities and events that come with a connected game. */
export const GameConnectAutoJoinScreenSection = observer(function GameConnectAutoJoinScreenSection({
  game,
  communities,
  events,
  navigation,
}: SectionProps) {
  const openEvent = ({ id }: Event) => goToEventDetailsScreen(navigation, { eventId: id })
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text text={game.name} fontPreset="BODY_BOLD" color="white" numberOfLines={1} style={styles.name} />
      </View>
      <Image source={game.img_src} style={styles.game} />
      <View style={styles.body}>
        <Items
          tx="gameConnect.officialCommunities"
          items={communities}
          onPress={({ id }) => goToCommunityScreen(navigation, { communityId: id })}
        />
        <Items
          tx="gameConnect.eventsJoined"
          isWide
          items={events.filter(({ hasUserJoined }) => hasUserJoined)}
          onPress={openEvent}
        />
        <Items
          tx="gameConnect.otherEvents"
          isWide
          items={events.filter(({ hasUserJoined }) => !hasUserJoined)}
          onPress={openEvent}
        />
      </View>
    </View>
  )
})

interface ItemsProps<Item> {
  tx: TxKey
  items: Item[]
  /** Pictures are wide instead of round. */
  isWide?: boolean
  onPress: (item: Item) => void
}

function Items<Item extends { id: string; name: string; img_url: string }>({
  tx,
  items,
  isWide,
  onPress,
}: ItemsProps<Item>) {
  if (!items.length) return null
  return (
    <View>
      <Text tx={tx} fontPreset="SMALL_BOLD" color="grey" />
      {items.map((item) => (
        <PressableOpacity key={item.id} onPress={() => onPress(item)} style={styles.row}>
          <Image source={item.img_url} style={isWide ? styles.wide : styles.round} />
          <Text text={item.name} fontPreset="SUBBODY_MEDIUM" numberOfLines={2} style={styles.text} />
        </PressableOpacity>
      ))}
    </View>
  )
}

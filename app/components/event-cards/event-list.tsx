import { FlatList } from 'app/design-system/components/atoms/flat-list'
import type { Event } from 'app/models/event-store/event'
import { moderateScale } from 'app/theme/scale'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EventListCard } from './event-list-card'

interface EventListProps {
  events?: readonly Event[]
  refreshing?: boolean
  refresh?: () => void
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

export const EventList = ({
  events = [],
  refreshing = false,
  refresh,
  style,
  contentContainerStyle,
}: EventListProps) => (
  <FlatList
    refreshable
    showEdgeGradient
    data={events}
    keyExtractor={({ id }, index) => `${id}-${index}`}
    renderItem={({ item }) => (
      <View style={styles.item}>
        <EventListCard event={item} />
      </View>
    )}
    refreshing={refreshing}
    onRefresh={refresh}
    containerStyle={style}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
)

const styles = StyleSheet.create({
  content: { paddingHorizontal: moderateScale(20) },
  item: { paddingBottom: moderateScale(15) },
})

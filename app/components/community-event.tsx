import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import type { Event } from 'app/models/event-store/event'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EngagementStats } from './media/engagement-stats'

interface CommunityEventProps {
  item: Event
  disableComments?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Summary of an event, above its comments. */
export const CommunityEvent = observer(function CommunityEvent({
  item,
  disableComments,
  containerStyle,
}: CommunityEventProps) {
  const { name, img_url, gameName, hostName, hostVerified, engagementData } = item
  return (
    <View style={[styles.event, containerStyle]}>
      <View style={styles.row}>
        <Image source={img_url} optimizationParams={{ width: 100 }} resizeMode="cover" style={styles.picture} />
        <View style={styles.texts}>
          <Text text={name} fontPreset="CALLOUT_MEDIUM" numberOfLines={2} />
          {gameName ? <Text text={gameName} fontPreset="SMALL_BOOK" style={styles.game} /> : null}
          {hostName ? (
            <VerifiedText
              text={hostName}
              verified={hostVerified ?? false}
              fontPreset="TINY_BOLD"
              color="grey"
              verifiedIconColor="lightBlue"
              containerStyle={gameName ? styles.game : styles.host}
            />
          ) : null}
        </View>
      </View>
      {engagementData ? <EngagementStats {...{ engagementData, disableComments }} /> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  event: { width: '100%', gap: 10, paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(12) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 14 },
  picture: { width: 100, aspectRatio: 16 / 9, borderRadius: 4 },
  texts: { flex: 1, alignItems: 'flex-start' },
  game: { marginTop: 4 },
  host: { marginTop: 8 },
})

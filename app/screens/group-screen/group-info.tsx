import { formatEngagementStats } from 'app/components/media/format-engagement-stats'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goToGroupDetailsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { Group } from 'app/models/group-store/group'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** The group's picture, which opens its details, with its name and counts. */
export const GroupInfo = observer(function GroupInfo({ groupId, group }: { groupId: string; group?: Group }) {
  const { info } = group ?? {}
  const counts = [
    { tx: 'groupScreen.members', count: info?.membersCount },
    { tx: 'groupScreen.sessions', count: info?.sessionsCount },
    { tx: 'groupScreen.posts', count: info?.postsCount },
  ] as const
  return (
    <View style={styles.row}>
      <PressableOpacity
        accessibilityLabel={translate('groupDetailsScreen.groupDetailsHeader')}
        onPress={() => goToGroupDetailsScreen(null, { groupId })}
      >
        <CommunityAvatar
          source={group?.img_url}
          communityName={group?.name}
          size={100}
          onlineStatus={(group?.onlineMembers.length ?? 0) > 1 ? 'online' : undefined}
          onlineIndicatorSize={18}
        />
      </PressableOpacity>
      <View style={styles.texts}>
        <Text
          text={group?.name}
          fontFamily="bold"
          numberOfLines={2}
          accessibilityRole="header"
          style={{ fontSize: moderateScale(18) }}
        />
        <View style={styles.counts}>
          {counts.map(({ tx, count }) => (
            <View key={tx} style={styles.count}>
              <Text text={count === undefined ? ' ' : formatEngagementStats(count)} fontPreset="CALLOUT_BOLD" />
              <Text tx={tx} fontPreset="SMALL_BOOK" color="grey" numberOfLines={1} maxFontSizeMultiplier={1.15} />
            </View>
          ))}
        </View>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(18),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(12),
  },
  texts: { flex: 1, gap: moderateScale(10) },
  counts: { flexDirection: 'row', justifyContent: 'space-between', gap: moderateScale(4) },
  count: { flexShrink: 1, alignItems: 'center' },
})

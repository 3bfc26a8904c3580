import { relativeFormat } from 'app/dates/dates'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Collapsible } from 'app/design-system/components/atoms/collapsible-cell/collapsible'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goToProfileScreen } from 'app/go-to'
import { translate, txKey } from 'app/i18n/translate'
import type { CommunityViolationLog } from 'app/models/community-settings-store/moderation-records'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import { InfoRow } from './info-row'

/** Something that happened in a community, with who did it and why. */
export const LogItem = observer(({ log }: { log: CommunityViolationLog }) => {
  const [isCollapsed, setIsCollapsed] = useState(false)
  const turn = useDerivedValue(() => withTiming(isCollapsed ? 0 : 180, { duration: 300 }), [isCollapsed])
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value}deg` }] }))
  const { user, activity_type, created_at } = log
  return (
    <View style={styles.item}>
      <PressableOpacity
        onPress={() => setIsCollapsed(!isCollapsed)}
        accessibilityRole="button"
        aria-expanded={!isCollapsed}
        style={styles.head}
      >
        <UserAvatar size={32} source={user?.profilePicUrl} username={user?.username} />
        <View style={styles.words}>
          <Text numberOfLines={2} fontPreset="BODY_BOLD">
            {user?.username}
            <Text
              text={` ${translate(txKey(`communityActivityLog.${activity_type}`), { defaultTx: 'communityActivityLog.other' })}`}
              fontPreset="BODY_BOOK"
            />
          </Text>
          {created_at ? <Text text={relativeFormat(created_at)} fontPreset="SMALL_BOOK" color="darkGrey" /> : null}
        </View>
        <Animated.View style={chevron}>
          <Icon icon="downCarrot" size={20} />
        </Animated.View>
      </PressableOpacity>
      <Collapsible collapsed={isCollapsed}>
        <Details log={log} />
      </Collapsible>
    </View>
  )
})

const Details = observer(({ log }: { log: CommunityViolationLog }) => {
  const { staffUser, staff_user_id, from_role, to_role, communityUserReport: report } = log
  return (
    <View style={styles.details}>
      {staffUser?.username ? (
        <PressableOpacity
          accessibilityRole="link"
          onPress={() => goToProfileScreen(null, { userId: staff_user_id ?? staffUser.user_id })}
        >
          <InfoRow pointTx="common.staff" info={staffUser.username} isBlue />
        </PressableOpacity>
      ) : null}
      <InfoRow pointTx="communityActivityLog.from" info={from_role} isBlue />
      <InfoRow pointTx="communityActivityLog.to" info={to_role} isBlue />
      <InfoRow pointTx="common.reporter" info={report?.reporterUser?.username} isBlue />
      <InfoRow pointTx="common.pentaltyType" info={report?.penalty_type} />
      <InfoRow pointTx="common.reason" info={report?.categoryText} />
    </View>
  )
})

const styles = StyleSheet.create({
  item: { backgroundColor: palette.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: moderateScale(20) },
  words: { flex: 1 },
  details: { gap: moderateScale(4), paddingLeft: moderateScale(64), paddingBottom: moderateScale(16) },
})

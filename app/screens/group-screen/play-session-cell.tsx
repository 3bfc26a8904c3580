import { Icon, type IconName } from 'app/components/legacy/icon'
import { toDate } from 'app/dates/calendar'
import { abbreviatedDateFromTimestamp } from 'app/dates/dates'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { Facepile } from 'app/design-system/components/molecules/facepile'
import { translate } from 'app/i18n/translate'
import type { GroupScreen } from 'app/models/group-store/group-screen'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { durationFromTimestamps } from 'app/utils/durations'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PlaySessionMatch } from './play-session-match'

export type PlaySession = GroupScreen['groupPlaySessionsData'][number]

/** A session in which members played one game together. It expands to show its matches. */
export const PlaySessionCell = observer(function PlaySessionCell({ item }: { item: PlaySession }) {
  const { gameName, users, userMatches, endTimestamp } = item
  const [isExpanded, setIsExpanded] = useState(false)
  const start = toDate(item.timestamp ?? endTimestamp)
  const figures: [text: string | number, icon: IconName][] = [
    [abbreviatedDateFromTimestamp(start), 'calendarGray'],
    [durationFromTimestamps(start.getTime(), endTimestamp), 'stopwatchGray'],
    [userMatches.length, 'gameControllerGray'],
    [users.length, 'personGray'],
  ]
  return (
    <View>
      <View style={styles.header}>
        <View style={styles.texts}>
          <Text text={gameName.toUpperCase()} fontPreset="SMALL_BOLD" numberOfLines={1} />
          <View style={styles.figures}>
            {figures.map(([text, icon], at) => (
              <View key={icon} style={styles.figure}>
                <Text text={String(text)} fontPreset="SMALL_BOOK" color="grey" />
                <Icon icon={icon} size={14} />
                {at < figures.length - 1 ? <Text text="•" fontPreset="SMALL_BOOK" color="grey" /> : null}
              </View>
            ))}
          </View>
        </View>
        <Facepile
          iconSize={30}
          people={users.map(({ user_id, username, profilePicUrl }) => ({
            id: user_id,
            name: username,
            img_url: profilePicUrl,
          }))}
        />
        <PressableOpacity
          onPress={() => setIsExpanded(!isExpanded)}
          hitSlop={10}
          accessibilityLabel={translate('groupScreen.matchesOf', { gameName })}
          aria-expanded={isExpanded}
          style={isExpanded && styles.down}
        >
          <Icon icon="blueChevronRight" size={16} />
        </PressableOpacity>
      </View>
      {isExpanded ? userMatches.map((match) => <PlaySessionMatch key={match.matchId} item={match} />) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.lightGrey,
  },
  texts: { flex: 1, gap: moderateScale(4) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(4) },
  figure: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  down: { transform: [{ rotate: '90deg' }] },
})

import type { TimelineEvent } from 'app/api/records/match-stats'
import { Text } from 'app/components/legacy/text'
import { useImageSize } from 'app/design-system/components/atoms/image'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { translate } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { MatchPicture } from './match-picture'
import { getSideColor, getSideName } from './sides'
import { styles } from './timeline.styles'
import { getRoundTime } from './timeline-texts'
import { useMatch } from './use-match'

/** Who struck whom in the selected round. */
export const Timeline = observer(function Timeline() {
  const { rounds, timeline, selectedTimelineRound } = useMatch()
  if (!rounds?.matchInfo) return <ListState state={timeline.state} onRetry={timeline.reload} />
  return (
    <View style={styles.log}>
      <Text tx="matchDetails.eventLog" size={11} weight="bold" color={themePalette.lightGrey} style={styles.heading} />
      <ScrollView contentContainerStyle={styles.rows}>
        {rounds.timeline[selectedTimelineRound]?.eventLog.map((event, place) => (
          <TimeLineRow key={place} item={event} />
        ))}
      </ScrollView>
    </View>
  )
})

const TimeLineRow = ({ item }: { item: TimelineEvent }) => {
  const side = { backgroundColor: getSideColor(item.usersTeam) }
  const small = { size: 11, weight: 'bold', numberOfLines: 1, allowFontScaling: false } as const
  return (
    <View style={[styles.row, side]}>
      <Text {...small} text={getRoundTime(item.timeSinceRoundStartMillis)} style={styles.time} />
      <View style={styles.player}>
        <MatchPicture url={item.characterImgUrl} hint={getSideName(item.usersTeam)} style={styles.character} />
        <Text {...small} text={item.gameName} style={styles.name} />
      </View>
      <View style={[styles.weapon, side]}>{item.gunIconUrl ? <Weapon url={item.gunIconUrl} /> : null}</View>
      <View style={styles.damage}>
        <Text text={String(item.damage)} size={10} align="right" allowFontScaling={false} style={styles.amount} />
        <MatchPicture
          url={item.damageDummyImgUrl}
          hint={translate('matchDetails.hits')}
          tintColor={themePalette.white}
          style={styles.body}
        />
        <View>
          {[item.headshots, item.bodyshots, item.legshots].map((count, part) => (
            <Text key={part} text={String(count)} size={9} allowFontScaling={false} style={!count && styles.hidden} />
          ))}
        </View>
      </View>
      <View style={[styles.player, styles.victim]}>
        <Text {...small} text={item.victimGameName} align="right" style={styles.name} />
        <View style={[styles.victimPicture, { borderColor: getSideColor(item.victimUsersTeam) }]}>
          <MatchPicture
            url={item.victimCharacterImgUrl}
            hint={getSideName(item.victimUsersTeam)}
            style={styles.character}
          />
        </View>
      </View>
    </View>
  )
}

/** Long weapons get a smaller height, so that all look equally large. */
const Weapon = ({ url }: { url: string }) => {
  const { aspectRatio } = useImageSize(url)
  const height = aspectRatio && aspectRatio > 4 ? 11 : 15
  return (
    <MatchPicture
      url={url}
      resizeMode="contain"
      style={{ height, aspectRatio: aspectRatio ?? 2.2, opacity: aspectRatio ? 1 : 0 }}
    />
  )
}

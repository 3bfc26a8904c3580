import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { goToViewTeamScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** The user's own team, or the side they are on. */
export const TeamBanners = observer(function TeamBanners({ event }: { event: Event }) {
  const { id: eventId, currentTeam: team, selectedPublicTeam: side, pendingFullTeam, hasUserJoined } = event
  const isShown = team && (team.isTeamFull || !team.isTeamLocked)
  return (
    <>
      {isShown ? (
        <TextButton
          tx="eventTeams.teamBannerText"
          txOptions={{ teamName: team.name }}
          fontPreset="SMALL_MEDIUM"
          color="white"
          textAlign="center"
          onPress={() => goToViewTeamScreen(null, { eventId, teamId: team.id })}
          style={[styles.banner, pendingFullTeam && styles.pending]}
        />
      ) : null}
      {side && hasUserJoined ? (
        <View style={styles.banner}>
          <Text
            tx="eventTeams.publicTeamBannerText"
            txOptions={{ publicTeamName: side.name ?? '' }}
            fontPreset="SMALL_MEDIUM"
            color="white"
            textAlign="center"
          />
        </View>
      ) : null}
    </>
  )
})

const styles = StyleSheet.create({
  banner: { width: '100%', paddingVertical: 8, marginBottom: 10, backgroundColor: palette.black },
  pending: { backgroundColor: palette.cautionYellow },
})

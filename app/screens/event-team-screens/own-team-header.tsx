import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Panel } from 'app/design-system/components/molecules/panel'
import { goToDMScreen, goToInviteTeamScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { EventTeam } from 'app/models/event-store/event-team'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useTeamChat } from './use-team-chat'

/** Above the roster of the user's own team. */
export const OwnTeamHeader = observer(function OwnTeamHeader({ team }: { team: EventTeam }) {
  const { id: teamId, event_id: eventId, isLeader, isTeamLocked, isTeamFull } = team
  const { dmContextId, unreadCount } = useTeamChat(team)
  const look = { size: 20, hitSlop: 10, containerStyle: styles.button } as const
  return (
    <Panel
      titleTx="eventTeams.teamRoster"
      titleFontPreset="CALLOUT_MEDIUM"
      subTitleTx={isLeader ? 'eventTeams.yourRoleLeader' : 'eventTeams.yourRoleMember'}
      subTitleColor="grey"
      rightComponent={
        <View style={styles.buttons}>
          <IconButton
            {...look}
            icon="addFriend"
            accessibilityLabel={translate('eventTeamCreation.inviteFriends')}
            disabled={Boolean(isTeamLocked || isTeamFull)}
            onPress={() => goToInviteTeamScreen(null, { eventId, teamId, doneNavigationScreen: 'viewTeamScreen' })}
          />
          <IconButton
            {...look}
            icon="speechEmpty"
            accessibilityLabel={translate('common.messages')}
            alertNumber={unreadCount}
            disabled={!dmContextId}
            onPress={() => goToDMScreen(null, { dmContextId })}
          />
        </View>
      }
      containerStyle={styles.header}
    />
  )
})

const styles = StyleSheet.create({
  header: { paddingVertical: moderateScale(14), borderBottomWidth: 1, borderBottomColor: palette.passiveGrey },
  buttons: { flexDirection: 'row', gap: moderateScale(10) },
  button: {
    padding: moderateScale(9),
    borderWidth: 1,
    borderColor: palette.lightGrey,
    borderRadius: moderateScale(8),
  },
})

import { EventJoinedModal } from 'app/components/event-cards/event-joined-modal'
import { Screen } from 'app/components/screen'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { InfoBanner } from 'app/design-system/components/atoms/info-banner'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow } from 'app/design-system/components/molecules/rows'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import type { EventTeam } from 'app/models/event-store/event-team'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { getSnapshot } from 'mobx-state-tree'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { InvitationAnswer } from './invitation-answer'
import { MemberRow } from './member-row'
import { OwnTeamHeader } from './own-team-header'
import { sortMembers } from './sort-members'
import { TeamEvent } from './team-event'
import { TeamManagementActionMenu } from './team-management-action-menu'
import { TeamMemberManagementActionMenu } from './team-member-management-action-menu'
import { useFullTeam } from './use-full-team'
import { useTeamPage } from './use-team-page'

/** Why the user can't join, most important first. */
function getObstacle({ currentTeam, nonTeamRequirementsMet }: Event, { teamFull }: EventTeam) {
  if (currentTeam) return 'eventTeams.pleaseLeaveOrDelete'
  if (teamFull) return 'eventTeams.teamRosterFull'
  return nonTeamRequirementsMet ? undefined : 'eventTeams.pleaseCompleteRequirements'
}

/** A team that enters an event: the user's own, or one that has invited them. */
export const ViewTeamScreen = observer(function ViewTeamScreen({ route }: ScreenProps<'viewTeamScreen'>) {
  const { eventId, teamId, teamInviteId } = route.params
  const { userStore } = useStores()
  const { event, team, isGone, isFetched, isRefreshing, reload, refresh } = useTeamPage(eventId, teamId)
  const teamMenu = useSheetRef()
  const memberMenu = useSheetRef()
  const [memberId, setMemberId] = useState<string>()
  const { isBusy, run } = useTask()
  const isOwnTeam = event?.currentTeam?.id === teamId
  const { isCheering, stopCheering, setHasAccepted } = useFullTeam(event, teamId)

  const closeTeamMenu = () => {
    teamMenu.current?.dismiss()
    void reload()
  }
  const closeMemberMenu = () => {
    memberMenu.current?.dismiss()
    void reload()
  }
  const openMemberMenu = (id: string) => {
    setMemberId(id)
    memberMenu.current?.present()
  }
  // One snapshot per member: React's development build fails on the lazily created members of a removed team.
  const roster = team ? team.members.map((member) => getSnapshot(member)).sort(sortMembers) : []
  const member = roster.find(({ user_id }) => user_id === memberId)
  const hasMember = Boolean(member)
  // A member may leave, or the team may be deleted, while its menu is open.
  useEffect(() => {
    if (!hasMember) memberMenu.current?.dismiss()
  }, [hasMember, memberMenu])
  useEffect(() => {
    if (!isOwnTeam) teamMenu.current?.dismiss()
  }, [isOwnTeam, teamMenu])
  const obstacle = event && team && !isOwnTeam ? getObstacle(event, team) : undefined
  const goneTx = event?.eventJoinClosed && teamInviteId ? 'eventTeams.teamInviteExpired' : 'eventTeams.teamGone'

  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white}>
      <NavigationBar
        leftPreset="back_button"
        titleText={team?.name}
        backgroundColor="white"
        {...(isOwnTeam && {
          rightIcon: 'ellipsis',
          rightIconSize: 18,
          rightAccessibilityLabel: translate('common.actions'),
          onRightPress: () => teamMenu.current?.present(),
        })}
      />
      <LoadingView
        loading={isBusy || (!team && (!isFetched || isRefreshing))}
        error={!team && isFetched}
        errorTx={isGone ? goneTx : 'eventTeamCreation.errorLoadingTeam'}
        onRetry={isGone ? undefined : reload}
        flex={1}
        flexDirection="column"
        loadingOverlayContainerStyle={styles.loading}
      >
        {obstacle ? <InfoBanner tx={obstacle} /> : null}
        {event ? <TeamEvent event={event} /> : null}
        {team && isOwnTeam ? <OwnTeamHeader team={team} /> : null}
        {team && !isOwnTeam ? (
          <HeaderRow
            titleTx="eventTeams.requiredMembersCount"
            titleTxOptions={{ count: team.team_size }}
            titleFontPreset="SUBBODY_BOOK"
            titleStyle={{ color: palette.grey }}
            containerStyle={styles.required}
          />
        ) : null}
        <FlatList
          data={roster}
          keyExtractor={({ user_id }, at) => `${user_id} ${at}`}
          renderItem={({ item }) => (
            <MemberRow
              member={item}
              hasMenu={isOwnTeam && item.user_id !== userStore.id}
              isDisabled={!isFetched || isRefreshing}
              onPress={() => openMemberMenu(item.user_id)}
            />
          )}
          showEdgeGradient
          refreshable
          refreshing={isRefreshing}
          onRefresh={refresh}
          containerStyle={styles.roster}
        />
        {event && team && !isOwnTeam ? (
          <InvitationAnswer
            event={event}
            teamId={teamId}
            teamInviteId={teamInviteId}
            canJoin={!obstacle}
            onAccepted={() => setHasAccepted(true)}
            onRefused={() => {
              void event.fetchEvent() // there may be a new obstacle to joining
              void reload()
            }}
          />
        ) : null}
      </LoadingView>
      <TeamManagementActionMenu
        actionSheetRef={teamMenu}
        onClose={closeTeamMenu}
        event={event}
        eventTeam={team}
        run={run}
      />
      <TeamMemberManagementActionMenu
        actionSheetRef={memberMenu}
        onClose={closeMemberMenu}
        eventTeam={team}
        teamMember={member}
        run={run}
      />
      <EventJoinedModal event={event} isVisible={isCheering} closeOnPress={stopCheering} />
    </Screen>
  )
})

const styles = StyleSheet.create({
  loading: { backgroundColor: '#FFFFFFB3' },
  required: { paddingVertical: moderateScale(12), borderBottomWidth: 1, borderBottomColor: palette.passiveGrey },
  roster: { flex: 1 },
})

import { TextRow } from 'app/design-system/components/molecules/rows/text-row'
import { goToViewTeamScreen } from 'app/go-to'
import type { EventTeam } from 'app/models/event-store/event-team'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'

export interface TeamRowProps {
  team: EventTeam
  /** Empty for the user's own team. */
  teamInviteId: string
}

export const TeamRow = observer(function TeamRow({ team, teamInviteId }: TeamRowProps) {
  const { id: teamId, event_id: eventId, name, memberCount: count } = team
  return (
    <TextRow
      titleText={name}
      titleNumberOfLines={2}
      subTitleTx={count === 1 ? 'eventTeams.oneMember' : 'eventTeams.membersCount'}
      subTitleTxOptions={{ count }}
      rightTx={teamInviteId ? undefined : 'common.current'}
      rightTextStyle={{ color: palette.lightGrey }}
      rightIcon="grayCarrot"
      onPress={() => goToViewTeamScreen(null, { eventId, teamId, teamInviteId })}
    />
  )
})

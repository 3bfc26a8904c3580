import { UserRow } from 'app/design-system/components/molecules/rows'
import type { EventTeamMember } from 'app/models/event-store/event-team'

interface MemberRowProps {
  member: EventTeamMember
  /** The user can do something with this member. */
  hasMenu: boolean
  isDisabled: boolean
  onPress: () => void
}

const getRole = ({ isLeader, isPendingInvite }: EventTeamMember) => {
  if (isLeader) return 'eventTeams.leader'
  return isPendingInvite ? 'eventTeams.pending' : 'eventTeams.member'
}

/** A member or invited user on a team's roster. */
export const MemberRow = ({ member, hasMenu, isDisabled, onPress }: MemberRowProps) => (
  <UserRow
    title={member.username}
    verified={member.verified}
    avatar={member.profilePicUrl}
    avatarSize={42}
    subTitleTx={getRole(member)}
    rightIcon={member.isLeader ? 'leader' : hasMenu ? 'ellipsis' : undefined}
    rightIconSize={16}
    isDisabled={isDisabled}
    onPressButton={hasMenu ? onPress : undefined}
  />
)

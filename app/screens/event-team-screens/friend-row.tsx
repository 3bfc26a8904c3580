import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Button } from 'app/design-system/components/atoms/button'
import { Panel } from 'app/design-system/components/molecules/panel'
import { translate } from 'app/i18n/translate'
import type { EventTeamInvitedUser } from 'app/models/event-store/event-team'
import { moderateScale } from 'app/theme/scale'

interface FriendRowProps {
  friend: EventTeamInvitedUser
  isSelected: boolean
  onPress: () => void
}

function getLook({ onYourTeam, invited, onOtherTeam }: EventTeamInvitedUser, isSelected: boolean) {
  if (onYourTeam) return { statusTx: 'eventTeamCreation.onYourTeam', tx: 'eventTeamCreation.onTeam' } as const
  if (invited) return { statusTx: 'common.invited', tx: 'common.invited' } as const
  return {
    statusTx: onOtherTeam ? 'eventTeamCreation.onOtherTeam' : 'eventTeamCreation.notInATeam',
    tx: isSelected ? 'common.selected' : 'common.select',
    isFree: true,
  } as const
}

/** A friend to invite to a team, unless already invited or on it. */
export function FriendRow({ friend, isSelected, onPress }: FriendRowProps) {
  const { statusTx, tx, isFree = false } = getLook(friend, isSelected)
  return (
    <Panel
      leftComponent={<UserAvatar size={42} source={friend.profilePicUrl} username={friend.username} />}
      titleText={friend.username}
      subTitleTx={statusTx}
      subTitleNumberOfLines={2}
      rightComponent={
        <Button
          tx={tx}
          accessibilityLabel={`${translate(tx)} ${friend.username}`}
          preset="cta_small"
          theme={isFree && !isSelected ? 'secondary_blue' : 'secondary_grey'}
          disabled={!isFree}
          hitSlop={10}
          onPress={onPress}
          style={{ width: 'auto', minWidth: moderateScale(120) }}
        />
      }
    />
  )
}

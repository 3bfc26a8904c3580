import { useNavigation } from '@react-navigation/native'
import { Button } from 'app/design-system/components/atoms/button'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import type { Event } from 'app/models/event-store/event'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TeamTerms } from './team-terms'

interface InvitationAnswerProps {
  event: Event
  teamId: string
  /** Absent where the page was opened from a notification or a chat. */
  teamInviteId?: string
  canJoin: boolean
  onAccepted: () => void
  onRefused: () => void
}

const refusals = {
  EVENT_TEAM_FULL: 'eventTeams.teamRosterFull',
  EVENT_TEAM_INVITE_EXPIRED: 'eventTeams.teamInviteExpired',
} as const

/** Where an invitation to a team is accepted or declined. */
export const InvitationAnswer = observer(function InvitationAnswer({
  event,
  teamId,
  teamInviteId,
  canJoin,
  onAccepted,
  onRefused,
}: InvitationAnswerProps) {
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const [hasAgreed, setHasAgreed] = useState(false)
  const [answer, setAnswer] = useState<'accept' | 'decline'>()
  const inviteId = teamInviteId || event.pendingInvites.find(({ event_team_id }) => event_team_id === teamId)?.id

  const accept = async (id: string) => {
    setAnswer('accept')
    const result = await event.acceptEventTeamInvite(id)
    setAnswer(undefined)
    if (result.kind === 'ok') {
      trackHeapEvent({
        name: 'event-team-invite-accepted',
        payload: { event_id: event.id, event_team_id: teamId, event_team_invite_id: id },
      })
      return onAccepted()
    }
    const messageTx = 'code' in result && refusals[result.code as keyof typeof refusals]
    if (messageTx) showGeneralAlert({ titleTx: 'eventTeams.acceptInviteError', messageTx })
    else showFailure(result)
    onRefused()
  }
  const decline = async (id: string) => {
    setAnswer('decline')
    const result = await event.declineEventTeamInvite(id)
    setAnswer(undefined)
    if (result.kind !== 'ok') return showFailure(result)
    if (navigation.isFocused()) navigation.goBack()
  }
  const askToDecline = (id: string) =>
    showGeneralAlert({
      titleTx: 'eventTeams.declineConfirm',
      buttons: [
        { tx: 'common.decline', style: 'destructive', onPress: () => void decline(id) },
        { tx: 'common.cancel', style: 'cancel' },
      ],
    })

  return (
    <View style={[styles.box, { paddingBottom: bottom + moderateScale(20) }]}>
      {canJoin ? (
        <TeamTerms checked={hasAgreed} handleTouches={!answer} onChange={setHasAgreed} containerStyle={styles.terms} />
      ) : null}
      <View style={styles.buttons}>
        <Button
          tx="common.decline"
          preset="round_small"
          theme="secondary_alert_red"
          loading={answer === 'decline'}
          disabled={!inviteId || answer === 'accept'}
          onPress={() => inviteId && askToDecline(inviteId)}
          style={styles.decline}
        />
        <Button
          tx="eventTeams.acceptAndJoin"
          preset="round_small"
          loading={answer === 'accept'}
          disabled={!inviteId || !canJoin || !hasAgreed || answer === 'decline'}
          onPress={() => inviteId && void accept(inviteId)}
          style={styles.accept}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  box: {
    gap: moderateScale(14),
    paddingTop: moderateScale(14),
    borderTopWidth: 1,
    borderTopColor: palette.passiveGrey,
    backgroundColor: palette.white,
  },
  terms: { paddingVertical: 0 },
  buttons: { flexDirection: 'row', gap: '5%', paddingHorizontal: moderateScale(20) },
  decline: { minWidth: '35%' }, // wider with large texts
  accept: { flex: 1, minWidth: 0 },
})

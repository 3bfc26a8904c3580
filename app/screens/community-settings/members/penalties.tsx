import { formatDate } from 'app/dates/dates'
import { hasPassed } from 'app/dates/has-passed'
import { ViewMoreComponent } from 'app/design-system/components/atoms/view-more-component'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { InfoSheet } from 'app/design-system/components/molecules/info-sheet'
import { TextRow } from 'app/design-system/components/molecules/rows'
import { askFirst } from 'app/dialogs/alerts'
import { showModerationFailure } from 'app/dialogs/show-moderation-failure'
import { useTask } from 'app/dialogs/use-task'
import { type TxKey, translate } from 'app/i18n/translate'
import type { CommunitySettingsUser } from 'app/models/community-settings-store/moderation-records'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { PENALTIES_INFO } from './penalties-info'

interface PenaltiesProps {
  person: CommunitySettingsUser
  communityId: string
  onChanged: () => unknown
  onKicked: () => void
}

interface Question {
  titleTx: TxKey
  messageTx: TxKey
  confirmTx: TxKey
}

/** Every request names the user and community of this page, whatever the store holds by then. */
export const Penalties = observer(({ person, communityId, onChanged, onKicked }: PenaltiesProps) => {
  const { communitySettingsStore: store } = useStores()
  const { run, isBusy } = useTask()
  const info = useSheetRef()
  const { user_id, isBanned, isMember, timeoutUntil } = person
  const isTimedOut = timeoutUntil !== null && !hasPassed(new Date(timeoutUntil))

  const ask = (
    question: Question,
    send: (communityId: string, userId: string) => Promise<{ kind: string }>,
    then = onChanged,
  ) =>
    askFirst({
      ...question,
      onConfirm: async () => {
        if (await run(() => send(communityId, user_id), showModerationFailure)) then()
      },
    })

  const toggleTimeout = () =>
    isTimedOut
      ? ask(
          {
            titleTx: 'useroverview.removeTimeout',
            messageTx: 'useroverview.sureRemoveTimeout',
            confirmTx: 'useroverview.removeTimeout',
          },
          store.deleteUserTimeout,
        )
      : ask(
          {
            titleTx: 'useroverview.setTimeout',
            messageTx: 'useroverview.sureTimeout',
            confirmTx: 'useroverview.timeout',
          },
          store.setUserTimeout,
        )
  const kick = () =>
    ask(
      { titleTx: 'useroverview.kick', messageTx: 'useroverview.sureKick', confirmTx: 'useroverview.kick' },
      store.removeCommunityMember,
      onKicked,
    )
  const toggleBan = () =>
    isBanned
      ? ask(
          { titleTx: 'useroverview.unbanUser', messageTx: 'useroverview.sureUnban', confirmTx: 'useroverview.unban' },
          store.unbanUser,
        )
      : ask(
          { titleTx: 'useroverview.banUser', messageTx: 'useroverview.sureBan', confirmTx: 'useroverview.ban' },
          store.banUser,
        )

  return (
    <>
      <TextRow
        titleTx={isTimedOut ? 'useroverview.removeTimeout' : 'useroverview.timeout'}
        titleColor={isBanned ? 'grey' : 'black'}
        subTitleTx={isTimedOut ? 'useroverview.timeoutExp' : undefined}
        subTitleTxOptions={{ date: formatDate(timeoutUntil, 'MMMM Do YYYY, h:mm a') }}
        subTitleColor="darkGrey"
        subTitleNumberOfLines={2}
        onPress={toggleTimeout}
        disabled={isBusy || isBanned}
      />
      <TextRow
        titleTx="useroverview.kick"
        titleColor={isBanned || !isMember ? 'grey' : 'black'}
        onPress={kick}
        disabled={isBusy || isBanned || !isMember}
      />
      <TextRow
        titleTx={isBanned ? 'useroverview.unban' : 'useroverview.ban'}
        titleColor="alertRed"
        onPress={toggleBan}
        disabled={isBusy}
      />
      <ViewMoreComponent point={translate('common.penalties')} onPress={() => info.current?.present()} />
      <InfoSheet
        bottomSheetRef={info}
        title={translate('common.penalties')}
        data={PENALTIES_INFO}
        bottomTx="useroverview.notification"
      />
    </>
  )
})

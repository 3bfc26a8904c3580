import type { PenaltyType } from 'app/api/records/community-settings'
import { ActionMenu, type ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { askFirst } from 'app/dialogs/alerts'
import { showModerationFailure } from 'app/dialogs/show-moderation-failure'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { useState } from 'react'
import { type WithConfirmationModal, withConfirmationModal } from './confirmation-modal'

/** A copy, since the list that it comes from may reload while the menu is open. */
export interface ReportToSettle {
  id: string
  username?: string
  /** Penalties also remove the reported content. */
  canRemove: boolean
}

interface CommunityTakeActionMenuProps {
  sheetRef: SheetRef
  communityUserReport?: ReportToSettle
  /** A post, in place of a report. Remembered when the caller clears it, as happens while the post's menu closes. */
  media?: Pick<UserMedia, 'id' | 'poster'>
  communityId: string
  /** Called after each attempt: reload, since another moderator may have settled it. */
  onFinish?: () => void
}

const penalties = [
  {
    type: 'notify-user',
    titleTx: 'common.notifyUser',
    subTitleTx: 'reportReview.removeAndNotify',
    removeTx: 'reportReview.removeAndNotifyUsername',
    messageTx: 'reportReview.notifyUsername',
    leftIcon: 'exclamation',
  },
  {
    type: 'timeout',
    titleTx: 'common.timeout',
    subTitleTx: 'reportReview.removeAndTimeout',
    removeTx: 'reportReview.removeAndTimeoutUsername',
    messageTx: 'reportReview.timeoutUsername',
    leftIcon: 'commentMute',
  },
  {
    type: 'kick',
    titleTx: 'common.kick',
    subTitleTx: 'reportReview.removeAndKick',
    removeTx: 'reportReview.removeAndKickUsername',
    messageTx: 'reportReview.kickUsername',
    leftIcon: 'userMinus',
  },
  {
    type: 'ban',
    titleTx: 'common.ban',
    subTitleTx: 'reportReview.removeAndBan',
    removeTx: 'reportReview.removeAndBanUsername',
    messageTx: 'reportReview.banUsername',
    leftIcon: 'removeFriend',
    titleStyle: { color: palette.alertRed },
    leftIconColor: 'alertRed',
  },
] as const

/** The menu for penalising a reported user, or the author of a post that tags the moderators' community. */
export const CommunityTakeActionMenu = withConfirmationModal(
  ({
    sheetRef,
    communityUserReport: report,
    media,
    communityId,
    onFinish,
    showConfirmationModal,
  }: CommunityTakeActionMenuProps & WithConfirmationModal) => {
    const { communityStore, communitySettingsStore } = useStores()
    const { run, isBusy } = useTask()
    const [post, setPost] = useState({ id: '', name: '' })
    if (media && media.id !== post.id) setPost({ id: media.id, name: media.poster.name })
    const username = (report ? report.username : post.name) || translate('common.user')
    const canRemove = report?.canRemove ?? true

    const penalise = async (type: PenaltyType) => {
      const isDone = await run(
        () =>
          report
            ? communitySettingsStore.communityReportTakeAction(communityId, report.id, type)
            : communityStore.rejectTaggedMedia(communityId, post.id, type),
        (failure) => {
          showModerationFailure(failure)
          if (failure.kind === 'not-found') sheetRef.current?.dismiss()
        },
      )
      if (isDone) {
        sheetRef.current?.dismiss()
        showConfirmationModal({ icon: 'checkLine', tx: `reportReview.${type}ConfirmModalText` })
      }
      onFinish?.()
    }

    const menuItems = penalties.map(
      ({ subTitleTx, removeTx, messageTx, ...penalty }): ActionMenuItemType => ({
        ...penalty,
        subTitleTx: canRemove ? subTitleTx : undefined,
        rightIcon: 'grayCarrot',
        disabled: isBusy,
        onPress: () =>
          askFirst({
            titleTx: 'reportReview.correctionApproval',
            messageTx: canRemove ? removeTx : messageTx,
            messageTxOptions: { username },
            confirmTx: penalty.titleTx,
            onConfirm: () => penalise(penalty.type),
          }),
      }),
    )
    return <ActionMenu sheetRef={sheetRef} snapPoints={['50%']} menuItems={menuItems} />
  },
)

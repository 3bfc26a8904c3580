import { ActionMenu, type ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { showGeneralAlert } from 'app/utils/alerts'
import { tellFailure } from 'app/utils/tell-failure'
import { useState } from 'react'
import { type WithConfirmationModal, withConfirmationModal } from './confirmation-modal'

interface CommunityTakeActionMenuProps {
  sheetRef: SheetRef
  /** The post to act on. Stays remembered when the caller clears it, as it does while its own menu closes. */
  media?: Pick<UserMedia, 'id' | 'poster'>
  communityId: string
  /** After a confirmed penalty. */
  onFinish?: () => void
}

const penalties = [
  {
    type: 'notify-user',
    titleTx: 'common.notifyUser',
    subTitleTx: 'reportReview.removeAndNotify',
    messageTx: 'reportReview.removeAndNotifyUsername',
    leftIcon: 'exclamation',
  },
  {
    type: 'timeout',
    titleTx: 'common.timeout',
    subTitleTx: 'reportReview.removeAndTimeout',
    messageTx: 'reportReview.removeAndTimeoutUsername',
    leftIcon: 'commentMute',
  },
  {
    type: 'kick',
    titleTx: 'common.kick',
    subTitleTx: 'reportReview.removeAndKick',
    messageTx: 'reportReview.removeAndKickUsername',
    leftIcon: 'userMinus',
  },
  {
    type: 'ban',
    titleTx: 'common.ban',
    subTitleTx: 'reportReview.removeAndBan',
    messageTx: 'reportReview.removeAndBanUsername',
    leftIcon: 'removeFriend',
    titleStyle: { color: palette.alertRed },
    leftIconColor: 'alertRed',
  },
] as const

type Penalty = (typeof penalties)[number]

/** How a community's moderators penalise the author of a post that tags the community. */
export const CommunityTakeActionMenu = withConfirmationModal(
  ({
    sheetRef,
    media,
    communityId,
    onFinish,
    showConfirmationModal,
  }: CommunityTakeActionMenuProps & WithConfirmationModal) => {
    const { communityStore } = useStores()
    const [post, setPost] = useState({ id: '', name: '' })
    if (media && media.id !== post.id) setPost({ id: media.id, name: media.poster.name })

    const penalise = async ({ type }: Penalty) => {
      const result = await communityStore.rejectTaggedMedia(communityId, post.id, type)
      if (result.kind !== 'ok') return tellFailure(result)
      sheetRef.current?.dismiss()
      showConfirmationModal({ icon: 'checkLine', tx: `reportReview.${type}ConfirmModalText` })
      onFinish?.()
    }

    const menuItems = penalties.map(
      (penalty): ActionMenuItemType => ({
        ...penalty,
        rightIcon: 'grayCarrot',
        onPress: () =>
          showGeneralAlert({
            titleTx: 'reportReview.correctionApproval',
            messageTx: penalty.messageTx,
            messageTxOptions: { username: post.name || translate('common.user') },
            buttons: [
              { tx: 'common.cancel', style: 'cancel' },
              { tx: penalty.titleTx, style: 'destructive', onPress: () => void penalise(penalty) },
            ],
          }),
      }),
    )
    return <ActionMenu sheetRef={sheetRef} snapPoints={['50%']} menuItems={menuItems} />
  },
)

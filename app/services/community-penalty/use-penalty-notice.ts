import { translate } from 'app/i18n/translate'
import { onPushOpened } from 'app/platform/push'
import { useBottomSheetContext } from 'app/services/bottom-sheet-context'
import { useEffect } from 'react'
import { CommunityPenaltyBottomSheet } from './community-penalty-bottom-sheet'

/** Shows the penalty first when its notification opened the app. */
export const usePenaltyNotice = () => {
  const { openSheet, closeSheet } = useBottomSheetContext()
  useEffect(
    () =>
      onPushOpened(({ data }) => {
        if (data.notification_type !== 'community_user_penalty') return
        const { communityName, penaltyText: type, reason, timeoutExpiresAt: until } = data
        openSheet({
          content: CommunityPenaltyBottomSheet,
          accessibilityLabel: translate('common.attention'),
          props: { communityName, type, reason, until, onHide: closeSheet },
        })
      }),
    [openSheet, closeSheet],
  )
}

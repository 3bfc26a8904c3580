import { translate } from 'app/i18n/translate'
import { lazy } from 'app/lazy/lazy'
import { onPenaltyPressed } from 'app/push/penalty-notice'
import { useBottomSheetContext } from 'app/services/bottom-sheet-context'
import { useEffect } from 'react'

const CommunityPenaltyBottomSheet = lazy(
  () => import('./community-penalty-bottom-sheet'),
  'CommunityPenaltyBottomSheet',
)

/** Shows a penalty when its notification is pressed. */
export const usePenaltyNotice = () => {
  const { openSheet, closeSheet } = useBottomSheetContext()
  useEffect(
    () =>
      onPenaltyPressed(({ communityName, penaltyText: type, reason, timeoutExpiresAt: until }) => {
        openSheet({
          content: CommunityPenaltyBottomSheet,
          accessibilityLabel: translate('common.attention'),
          props: { communityName, type, reason, until, onHide: closeSheet },
        })
      }),
    [openSheet, closeSheet],
  )
}

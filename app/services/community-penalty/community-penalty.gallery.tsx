import { Button } from 'app/design-system/components/atoms/button'
import { translate } from 'app/i18n/translate'
import { BottomSheetContextProvider, useBottomSheetContext } from 'app/services/bottom-sheet-context'
import { Sample } from 'gallery/sample'
import { CommunityPenaltyBottomSheet } from './community-penalty-bottom-sheet'

const penalties = [
  { type: 'banned', reason: 'Sold accounts in the chat, and went on after two warnings' },
  { type: 'timed out', until: '2031-05-04T15:07:00', reason: 'Spoiled the final' },
  { type: 'warned' },
]

const Penalties = () => {
  const { openSheet, closeSheet } = useBottomSheetContext()
  const open = (penalty: (typeof penalties)[number]) =>
    openSheet({
      content: CommunityPenaltyBottomSheet,
      accessibilityLabel: translate('common.attention'),
      props: { ...penalty, communityName: 'The Midnight Gamers', onHide: closeSheet },
    })
  return penalties.map((penalty) => (
    <Button key={penalty.type} preset="round_small" text={penalty.type} onPress={() => open(penalty)} />
  ))
}

export default () => (
  <BottomSheetContextProvider>
    <Sample name="Each opens its notice" style={{ gap: 12 }}>
      <Penalties />
    </Sample>
  </BottomSheetContextProvider>
)

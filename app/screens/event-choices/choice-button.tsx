import { Button } from 'app/design-system/components/atoms/button'
import type { Choice, ChoiceOption } from './use-choice'

/** Selects its row's option. Once the choice is locked, only the selected option has this button. */
export const ChoiceButton = ({
  option,
  choice: { selected, select, pendingId, isLocked },
}: {
  option: ChoiceOption
  choice: Choice
}) => {
  const isSelected = option.id === selected?.id
  if (isLocked && !isSelected) return null
  return (
    <Button
      tx={isSelected ? 'common.selected' : 'common.select'}
      preset="cta_small"
      theme={isSelected ? 'secondary_grey' : 'secondary_blue'}
      loading={pendingId === option.id}
      hitSlop={15}
      onPress={() => select(option)}
      style={{ width: 'auto', minWidth: 92 }}
    />
  )
}

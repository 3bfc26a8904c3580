import { LONGEST } from 'app/api/records/limits'
import { TextField } from 'app/components/legacy/text-field'
import { ErrorLine, NextButton, StepFrame, useStepFocus } from 'app/components/steps'
import { type TxKey, translate } from 'app/i18n/translate'
import { useRef } from 'react'
import type { TextInput } from 'react-native'

interface NameGroupProps {
  value: string
  onChange: (text: string) => void
  errorTx?: TxKey
  isBusy: boolean
  onNext: () => void
}

export function NameGroup({ value, onChange, errorTx, isBusy, onNext }: NameGroupProps) {
  const field = useRef<TextInput>(null)
  useStepFocus(field, isBusy)
  return (
    <StepFrame
      titleTx="createGroupScreen.groupNameHeader"
      textTx="createGroupScreen.groupNameSubheader"
      footer={<NextButton disabled={!value.trim()} loading={isBusy} onPress={onNext} />}
    >
      <TextField
        forwardedRef={field}
        preset="round"
        value={value}
        onChangeText={onChange}
        editable={!isBusy}
        placeholderTx="createGroupScreen.groupNamePlaceholder"
        accessibilityLabel={translate('createGroupScreen.groupNamePlaceholder')}
        maxLength={LONGEST.groupName}
        returnKeyType="next"
        onSubmitEditing={value.trim() ? onNext : undefined}
      />
      <ErrorLine text={translate(errorTx)} />
    </StepFrame>
  )
}

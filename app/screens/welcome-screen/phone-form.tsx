import { ErrorLine, NextButton, StepFrame } from 'app/components/steps'
import { PhoneInput, type PhoneInputHandle } from 'app/design-system/components/molecules/inputs'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { observer } from 'mobx-react-lite'
import { type RefObject, useState } from 'react'

export interface PhoneFormProps {
  titleTx: TxKey
  textTx: TxKey
  inputRef: RefObject<PhoneInputHandle | null>
  /** Resolves to whether the server accepted the number. */
  submit: (phone_number: string, phone_country_code: string) => Promise<boolean>
  /** Shown for an error without a message. */
  refusedTx?: TxKey
  testID: string
}

export const PhoneForm = observer(function PhoneForm({
  inputRef,
  submit,
  refusedTx,
  testID,
  ...texts
}: PhoneFormProps) {
  const { authStore } = useStores()
  const [number, setNumber] = useState('')
  const [isValid, setIsValid] = useState(false)
  const [isUnderWay, setIsUnderWay] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  const change = (value: string) => {
    setNumber(value)
    setIsValid(inputRef.current?.isValidNumber() ?? false)
    setHasFailed(false)
  }
  const next = async () => {
    if (!isValid || isUnderWay) return
    const countryCode = inputRef.current?.getCountryCode() ?? ''
    setIsUnderWay(true)
    const isTaken = await submit(number.replace(`+${countryCode}`, ''), countryCode)
    setIsUnderWay(false)
    setHasFailed(!isTaken)
    if (!isTaken) focusKeyboard(inputRef)
  }

  return (
    <StepFrame
      {...texts}
      footer={<NextButton disabled={!isValid} loading={isUnderWay} onPress={next} testID={testID} />}
    >
      <PhoneInput forwardRef={inputRef} onChangePhoneNumber={change} onSubmitEditing={next} />
      <ErrorLine text={hasFailed ? authStore.errorMessage || translate(refusedTx) : ''} />
    </StepFrame>
  )
})

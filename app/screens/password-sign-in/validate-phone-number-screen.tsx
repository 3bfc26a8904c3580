import { FieldScreen } from 'app/components/field-screen'
import { PhoneInput, type PhoneInputHandle } from 'app/design-system/components/molecules/inputs'
import { getErrorMessage } from 'app/dialogs/error-message'
import { push } from 'app/go-to/steps'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useRef, useState } from 'react'

const words: Record<string, TxKey | undefined> = {
  invalid: 'validatePhoneNumberScreen.invalidPhoneNumber',
  conflict: 'validatePhoneNumberScreen.conflictPhoneNumber',
}

export function ValidatePhoneNumberScreen({ navigation }: ScreenProps<'validatePhoneNumberScreen'>) {
  const { userStore } = useStores()
  const field = useRef<PhoneInputHandle>(null)
  const [number, setNumber] = useState('')

  const submit = async () => {
    if (!field.current?.isValidNumber()) return { kind: 'invalid' }
    const countryCode = field.current.getCountryCode()
    const result = await userStore.verifyPhoneNumber(number.replace(`+${countryCode}`, ''), countryCode)
    if (result.kind === 'ok' && navigation.isFocused()) push(navigation, 'validatePhoneNumberCodeScreen')
    return result
  }
  return (
    <FieldScreen
      titleTx="validatePhoneNumberScreen.whatsYourNumber"
      textTx="validatePhoneNumberScreen.wellTextVerifyCode"
      field={field}
      value={number}
      isComplete
      submit={submit}
      getWords={(failure) => translate(words[failure.kind]) || getErrorMessage(failure)}
    >
      {(send) => <PhoneInput forwardRef={field} onChangePhoneNumber={setNumber} onSubmitEditing={send} />}
    </FieldScreen>
  )
}

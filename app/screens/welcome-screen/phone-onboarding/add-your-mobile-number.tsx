import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import type { PhoneInputHandle } from 'app/design-system/components/molecules/inputs'
import { useStores } from 'app/models/root-store/root-store-context'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { use, useEffect, useRef } from 'react'
import { PhoneForm } from '../phone-form'

export function AddYourMobileNumber({ goOn }: { goOn: () => void }) {
  const { authStore } = useStores()
  const input = useRef<PhoneInputHandle>(null)
  const startsHere = useRef(use(IsOnScreen))

  useEffect(() => {
    if (startsHere.current) focusKeyboard(input)
  }, [])

  const submit = async (phone_number: string, phone_country_code: string) => {
    const { kind } = await authStore.registerWithPhone(phone_number, phone_country_code)
    if (kind === 'ok') goOn()
    return kind === 'ok'
  }

  return (
    <PhoneForm
      titleTx="WelcomeScreen.addYourMobileNumberTitle"
      textTx="WelcomeScreen.addYourMobileNumberText"
      inputRef={input}
      submit={submit}
      testID="Registration.NextButton"
    />
  )
}

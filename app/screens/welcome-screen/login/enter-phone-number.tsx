import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import type { PhoneInputHandle } from 'app/design-system/components/molecules/inputs'
import { focusKeyboardForPhone } from 'app/platform/inputs/focus-keyboard'
import { use, useEffect, useRef } from 'react'
import { PhoneForm, type PhoneFormProps } from '../phone-form'

export function EnterPhoneNumber({ submit }: Pick<PhoneFormProps, 'submit'>) {
  const input = useRef<PhoneInputHandle>(null)
  const isOnScreen = use(IsOnScreen)

  useEffect(() => {
    if (isOnScreen) focusKeyboardForPhone(input)
  }, [isOnScreen])

  return (
    <PhoneForm
      titleTx="WelcomeScreen.login"
      textTx="WelcomeScreen.loginEnter"
      inputRef={input}
      submit={submit}
      refusedTx="errors.INVALID_PHONE_NUMBER"
      testID="Login.NextButton"
    />
  )
}

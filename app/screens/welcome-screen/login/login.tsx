import { StepFrames } from 'app/components/steps'
import { translate } from 'app/i18n/translate'
import type { SentCode } from 'app/models/auth-store/auth-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { useEffect, useState } from 'react'
import { EnterCode } from './enter-code'
import { EnterPhoneNumber } from './enter-phone-number'

interface LoginProps {
  /** Starts at the page for this code. */
  sentCode?: SentCode
  backToWelcomePage: () => void
  /** Called for a number without an account. */
  goToRegisterFlowAfterVerifyCode: () => void
}

/** Sign-in by phone number and code. */
export function Login({ sentCode, backToWelcomePage, goToRegisterFlowAfterVerifyCode }: LoginProps) {
  const { authStore } = useStores()
  const [step, setStep] = useState<'ENTER_PHONE' | 'CODE_VALIDATE'>(sentCode ? 'CODE_VALIDATE' : 'ENTER_PHONE')
  const [sentTo, setSentTo] = useState(sentCode ?? { id: '', phone: '' })

  useEffect(() => authStore.clearErrorMessage(), [authStore, step])

  const handlePasswordlessLogin = async (phone_number: string, phone_country_code: string) => {
    const sent = await authStore.passwordlessLogin(phone_number, phone_country_code)
    if (!sent) return false
    setSentTo(sent)
    setStep('CODE_VALIDATE')
    return true
  }
  const handlePasswordlessLoginWithCode = async (code: string) => {
    authStore.clearErrorMessage()
    const { loginSuccess, sendToRegistration } = await authStore.passwordlessLoginWithCode(code)
    if (sendToRegistration) goToRegisterFlowAfterVerifyCode()
    return loginSuccess || sendToRegistration ? null : authStore.errorMessage || translate('errors.INVALID_PHONE_CODE')
  }

  const backToNumber = () => {
    authStore.abandonAttempt()
    setStep('ENTER_PHONE')
  }

  return (
    <StepFrames
      step={step}
      onBack={step === 'ENTER_PHONE' ? backToWelcomePage : backToNumber}
      frames={{
        ENTER_PHONE: <EnterPhoneNumber submit={handlePasswordlessLogin} />,
        CODE_VALIDATE: (
          <EnterCode
            key={sentTo.id}
            phoneNumber={sentTo.phone}
            submit={handlePasswordlessLoginWithCode}
            needsNewCode={() => authStore.needsNewCode}
            resend={authStore.resendLoginCode}
          />
        ),
      }}
    />
  )
}

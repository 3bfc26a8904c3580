import { CodeForm } from 'app/components/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'

/** "+44 ***-***-1234" */
const censor = (country?: string | null, number?: string | null) =>
  country && number ? `+${country} ***-***-${number.slice(-4)}` : ''

export const VerifyYourPhone = observer(function VerifyYourPhone({ goOn }: { goOn: () => void }) {
  const { authStore } = useStores()
  const { phone_country_code, phone_number } = authStore.registrationTempUser ?? {}

  const submit = async (code: string) => {
    const joins = await authStore.verifyRegistrationTempUserPhoneCode(code)
    if (joins) goOn()
    return authStore.errorMessage
  }

  // Going back abandons the attempt and clears the form. A resend may change the id, but keeps the form.
  const isWaitingForCode = Boolean(authStore.attemptId)

  return (
    <CodeForm
      key={String(isWaitingForCode)}
      titleTx="WelcomeScreen.verifyYourPhoneTitle"
      textTx="WelcomeScreen.verifyYourPhoneText"
      phoneNumber={censor(phone_country_code, phone_number)}
      buttonTx="common.next"
      submit={submit}
      needsNewCode={() => authStore.needsNewCode}
      resend={authStore.resendRegistrationTempUserPhoneCode}
      testID="RegistrationCode.NextButton"
    />
  )
})

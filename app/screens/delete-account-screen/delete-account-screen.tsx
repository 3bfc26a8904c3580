import { Screen } from 'app/components/screen'
import { useStepBack, useStepSwipe } from 'app/components/steps'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { useState } from 'react'
import { ConfirmStep } from './confirm-step'
import { type Reason, ReasonStep } from './reason-step'

const steps = ['REASON', 'REASON_TEXT', 'PHONE_NUMBER'] as const

/** Asks for a reason, for more about it, and for the account's own phone number. */
export function DeleteAccountScreen({ navigation }: ScreenProps<'deleteAccountScreen'>) {
  const [at, setAt] = useState(0)
  const [reason, setReason] = useState<Reason>()
  const [text, setText] = useState('')
  const step = steps[at]
  const goBack = () => (at ? setAt(at - 1) : navigation.goBack())
  useStepBack(at, goBack)
  useStepSwipe(at > 0, goBack)

  return (
    <Screen backgroundColor={palette.white} statusBarColor={palette.white}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleTx="deleteAccount.deleteAccount"
        onLeftPress={goBack}
      />
      {step === 'PHONE_NUMBER' ? (
        <ConfirmStep reason={reason ?? 'somethingElse'} reasonText={text} onCancel={goBack} />
      ) : (
        <ReasonStep
          key={step}
          isTextAsked={step === 'REASON_TEXT'}
          {...{ reason, setReason, text, setText }}
          onNext={() => setAt(at + 1)}
        />
      )}
    </Screen>
  )
}

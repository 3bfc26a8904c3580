import { ProgressBar } from 'app/components/progress-bar'
import { StepFrames } from 'app/components/steps'
import { showGeneralAlert } from 'app/dialogs/alerts'
import type { SentCode } from 'app/models/auth-store/auth-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { useEffect, useRef, useState } from 'react'
import { AddYourMobileNumber } from './add-your-mobile-number'
import { ChooseProfile } from './choose-profile'
import { PickUsername } from './pick-username'
import { PushNotification } from './push-notification'
import { ONBOARDING_STEPS, type OnboardingStep } from './steps'
import { VerifyYourPhone } from './verify-your-phone'

interface PhoneOnboardingProps {
  /** Empty for the first step. */
  initialStep: OnboardingStep | ''
  backToWelcome: () => void
  /** Called for a number that already has an account, once a sign-in code was sent. */
  signIn: (sentCode: SentCode) => void
  goToAddGamesScreen: () => void
}

/** An accepted code can't be used again: from there, back returns to the number. */
const stepsBefore: Partial<Record<OnboardingStep, OnboardingStep>> = {
  VERIFY_YOUR_PHONE: 'ADD_YOUR_MOBILE_NUMBER',
  PUSH_NOTIFICATION: 'ADD_YOUR_MOBILE_NUMBER',
  PICK_USERNAME: 'PUSH_NOTIFICATION',
  CHOOSE_PROFILE: 'PICK_USERNAME',
}

export function PhoneOnboarding({ initialStep, backToWelcome, signIn, goToAddGamesScreen }: PhoneOnboardingProps) {
  const { authStore, userStore } = useStores()
  const [step, setStep] = useState<OnboardingStep>(initialStep || 'ADD_YOUR_MOBILE_NUMBER')
  const latestStep = useRef(step)
  latestStep.current = step
  const [isCreating, setIsCreating] = useState(false)

  useEffect(() => authStore.clearErrorMessage(), [authStore])

  /** An error is shown only on the step that caused it. */
  const change = (next: OnboardingStep) => {
    authStore.clearErrorMessage()
    setStep(next)
  }
  /** The result of a step that the user has left is stale. */
  const goOn = (from: OnboardingStep, to: OnboardingStep) => () => {
    if (latestStep.current === from) change(to)
  }
  const skipNotifications = () => {
    userStore.putOffPushPermission()
    change('PICK_USERNAME')
  }
  const leave = () => {
    backToWelcome()
    authStore.clearRegistrationTempUser()
  }
  const goBack = () => {
    if (isCreating) return
    const before = stepsBefore[step]
    if (before === 'ADD_YOUR_MOBILE_NUMBER') authStore.abandonAttempt()
    if (before) change(before)
    else leave()
  }
  const expire = () => {
    showGeneralAlert({
      titleTx: 'WelcomeScreen.sessionExpiredTitle',
      messageTx: 'WelcomeScreen.sessionExpiredMessage',
    })
    leave()
  }

  return (
    <StepFrames
      step={step}
      onBack={goBack}
      action={step === 'PUSH_NOTIFICATION' ? { tx: 'common.skip', onPress: skipNotifications } : undefined}
      frames={{
        ADD_YOUR_MOBILE_NUMBER: <AddYourMobileNumber goOn={goOn('ADD_YOUR_MOBILE_NUMBER', 'VERIFY_YOUR_PHONE')} />,
        VERIFY_YOUR_PHONE: <VerifyYourPhone goOn={goOn('VERIFY_YOUR_PHONE', 'PUSH_NOTIFICATION')} />,
        PUSH_NOTIFICATION: <PushNotification goOn={goOn('PUSH_NOTIFICATION', 'PICK_USERNAME')} />,
        PICK_USERNAME: <PickUsername goOn={goOn('PICK_USERNAME', 'CHOOSE_PROFILE')} expire={expire} />,
        CHOOSE_PROFILE: (
          <ChooseProfile
            isCreating={isCreating}
            setIsCreating={setIsCreating}
            goOn={goToAddGamesScreen}
            renameUser={() => setStep('PICK_USERNAME')}
            signIn={signIn}
            expire={expire}
          />
        ),
      }}
    >
      <ProgressBar
        current={ONBOARDING_STEPS.indexOf(step) + 1}
        max={ONBOARDING_STEPS.length}
        testID="Registration.ProgressBar"
      />
    </StepFrames>
  )
}

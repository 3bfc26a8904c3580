import { useFocusEffect } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { push } from 'app/go-to/steps'
import { lazy } from 'app/lazy/lazy'
import type { SentCode } from 'app/models/auth-store/auth-store'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { delayUpdate } from 'app/platform/lifecycle/hold-open'
import { useHoldOpen } from 'app/platform/lifecycle/use-hold-open'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { useCallback, useState } from 'react'
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { OnboardingStep } from './phone-onboarding'
import { DEFAULT_GET_STARTED_CONTAINER_HEIGHT, Welcome } from './welcome'

const Login = lazy(() => import('./login/login'), 'Login')
const PhoneOnboarding = lazy(() => import('./phone-onboarding'), 'PhoneOnboarding')

/** The first page while signed out. */
export function WelcomeScreen({ navigation }: ScreenProps<'welcomeScreen'>) {
  const { userStore } = useStores()
  const [step, setStep] = useState<'WELCOME' | 'LOGIN' | 'PHONE_ONBOARDING'>('WELCOME')
  const [initialStep, setInitialStep] = useState<OnboardingStep | ''>('')
  const [sentCode, setSentCode] = useState<SentCode>()
  const openRegisterAnim = useSharedValue(DEFAULT_GET_STARTED_CONTAINER_HEIGHT)
  const fadeAnim = useSharedValue(1)
  useHoldOpen(step !== 'WELCOME', delayUpdate) // a restart would cost the code and what was chosen

  useFocusEffect(
    useCallback(() => {
      trackHeapEvent('welcome-screen-page-viewed')
      void userStore.logout({ source: 'welcome-screen-use-effect' })
    }, [userStore]),
  )

  /** The white panel expands over the picture before the step changes. */
  const leaveFor = (next: typeof step) => {
    const timing = { duration: 300 }
    fadeAnim.value = withTiming(0, timing)
    openRegisterAnim.value = withTiming(SCREEN_HEIGHT, timing, (isDone) => {
      if (isDone) scheduleOnRN(setStep, next)
    })
  }
  const backToWelcome = () => {
    setInitialStep('')
    setSentCode(undefined)
    setStep('WELCOME')
    openRegisterAnim.value = withSpring(DEFAULT_GET_STARTED_CONTAINER_HEIGHT)
    fadeAnim.value = withSpring(1)
  }

  if (step === 'WELCOME') {
    return (
      <Screen unsafe isWide statusBar="light-content" backgroundColor={palette.tolvaBlue} testID="Welcome.Screen">
        <Welcome
          {...{ openRegisterAnim, fadeAnim }}
          setLoginOptionsPage={() => leaveFor('LOGIN')}
          setPhoneOnboardingPage={() => leaveFor('PHONE_ONBOARDING')}
        />
      </Screen>
    )
  }
  return (
    <Screen testID="Welcome.Screen">
      {step === 'LOGIN' ? (
        <Login
          sentCode={sentCode}
          backToWelcomePage={backToWelcome}
          goToRegisterFlowAfterVerifyCode={() => {
            setInitialStep('PUSH_NOTIFICATION')
            setStep('PHONE_ONBOARDING')
          }}
        />
      ) : (
        <PhoneOnboarding
          initialStep={initialStep}
          backToWelcome={backToWelcome}
          signIn={(code) => {
            setSentCode(code)
            setStep('LOGIN')
          }}
          goToAddGamesScreen={() =>
            push(navigation, 'gamesStack', { screen: 'addGamesScreen', params: { signUp: true } })
          }
        />
      )}
    </Screen>
  )
}

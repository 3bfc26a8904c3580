import { StepButton, StepFrame } from 'app/components/steps'
import { Image } from 'app/design-system/components/atoms/image'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { useStores } from 'app/models/root-store/root-store-context'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { use, useEffect, useState } from 'react'
import { pushNotification } from '../assets'
import { styles } from './phone-onboarding.styles'

export function PushNotification({ goOn }: { goOn: () => void }) {
  const { userStore } = useStores()
  const isOnScreen = use(IsOnScreen)
  const [isAsking, setIsAsking] = useState(false)

  useEffect(() => {
    if (isOnScreen) hideKeyboard()
  }, [isOnScreen])

  const allow = async () => {
    setIsAsking(true)
    await userStore.checkPushNotificationPermission().catch(recordError)
    setIsAsking(false)
    goOn()
  }

  return (
    <StepFrame
      picture={<Image source={pushNotification} resizeMode="contain" style={styles.picture} />}
      titleTx="WelcomeScreen.pushNotificationTitle"
      textTx="WelcomeScreen.pushNotificationText"
      footer={<StepButton tx="common.continue" isBusy={isAsking} onPress={allow} />}
    />
  )
}

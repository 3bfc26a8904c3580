import { Button } from 'app/components/button'
import { presets } from 'app/components/text'
import { Image } from 'app/design-system/components/atoms/image'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { useStores } from 'app/models/root-store/root-store-context'
import { use, useEffect } from 'react'
import { Keyboard } from 'react-native'
import { pushNotification } from '../assets'
import { StepFrame } from '../step-frame'
import { styles } from './phone-onboarding.styles'

export function PushNotification({ goOn }: { goOn: () => void }) {
  const { userStore } = useStores()
  const isOnScreen = use(IsOnScreen)

  useEffect(() => {
    if (isOnScreen) Keyboard.dismiss()
  }, [isOnScreen])

  const allow = async () => {
    await userStore.checkPushNotificationPermission()
    goOn()
  }

  return (
    <StepFrame
      picture={<Image source={pushNotification} resizeMode="contain" style={styles.picture} />}
      titleTx="WelcomeScreen.pushNotificationTitle"
      textTx="WelcomeScreen.pushNotificationText"
      footer={<Button tx="common.allow" textStyle={presets.button} onPress={allow} style={styles.button} />}
    />
  )
}

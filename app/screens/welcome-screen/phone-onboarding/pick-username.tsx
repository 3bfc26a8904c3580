import { TextField } from 'app/components/text-field'
import { Button } from 'app/design-system/components/atoms/button'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { useStores } from 'app/models/root-store/root-store-context'
import { focusKeyboard } from 'app/utils/focus-keyboard'
import { observer } from 'mobx-react-lite'
import { use, useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { ErrorLine } from '../error-line'
import { StepFrame } from '../step-frame'
import { styles } from './phone-onboarding.styles'

interface PickUsernameProps {
  goOn: () => void
  /** The server has forgotten who is joining. */
  expire: () => void
}

export const PickUsername = observer(function PickUsername({ goOn, expire }: PickUsernameProps) {
  const { authStore } = useStores()
  const field = useRef<TextInput>(null)
  const isOnScreen = use(IsOnScreen)
  const [name, setName] = useState('')
  const [isUnderWay, setIsUnderWay] = useState(false)

  useEffect(() => {
    if (!isOnScreen) return
    const timer = focusKeyboard(field)
    return () => clearTimeout(timer)
  }, [isOnScreen])

  const change = (typed: string) => {
    setName(typed)
    authStore.clearErrorMessage()
  }
  const next = async () => {
    if (!name || isUnderWay) return
    setIsUnderWay(true)
    const result = await authStore.updateRegistrationTempUserInfo(name)
    setIsUnderWay(false)
    if (result.kind === 'ok') goOn()
    else if (result.code === 'INVALID_PHONE_CODE') expire()
    else focusKeyboard(field)
  }

  return (
    <StepFrame
      titleTx="WelcomeScreen.pickUsernameTitle"
      textTx="WelcomeScreen.pickUsernameText"
      footer={<Button tx="common.next" disabled={!name} loading={isUnderWay} onPress={next} />}
    >
      <TextField
        forwardedRef={field}
        preset="round"
        placeholderTx="WelcomeScreen.enterUsername"
        value={name}
        onChangeText={change}
        onSubmitEditing={next}
        returnKeyType="next"
        autoComplete="off"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        inputStyle={styles.name}
      />
      <ErrorLine text={authStore.errorMessage} />
    </StepFrame>
  )
})

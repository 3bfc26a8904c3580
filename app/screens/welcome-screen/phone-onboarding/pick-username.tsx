import { LONGEST } from 'app/api/records/limits'
import { TextField } from 'app/components/legacy/text-field'
import { ErrorLine, NextButton, StepFrame, useStepFocus } from 'app/components/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { styles } from './phone-onboarding.styles'

interface PickUsernameProps {
  goOn: () => void
  /** The server has deleted the sign-up attempt. */
  expire: () => void
}

export const PickUsername = observer(function PickUsername({ goOn, expire }: PickUsernameProps) {
  const { authStore } = useStores()
  const field = useRef<TextInput>(null)
  const [name, setName] = useState('')
  const [isUnderWay, setIsUnderWay] = useState(false)

  useStepFocus(field, isUnderWay)

  const change = (typed: string) => {
    setName(typed)
    authStore.clearErrorMessage()
  }
  const next = async () => {
    if (!name.trim() || isUnderWay) return
    setIsUnderWay(true)
    const result = await authStore.updateRegistrationTempUserInfo(name)
    setIsUnderWay(false)
    if (result.kind === 'ok') goOn()
    else if ('code' in result && result.code === 'INVALID_PHONE_CODE') expire()
  }

  return (
    <StepFrame
      titleTx="WelcomeScreen.pickUsernameTitle"
      textTx="WelcomeScreen.pickUsernameText"
      footer={<NextButton disabled={!name.trim()} loading={isUnderWay} onPress={next} />}
    >
      <TextField
        forwardedRef={field}
        preset="round"
        placeholderTx="WelcomeScreen.enterUsername"
        value={name}
        onChangeText={change}
        maxLength={LONGEST.username}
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

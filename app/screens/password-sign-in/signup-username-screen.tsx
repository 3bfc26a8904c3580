import { Text } from 'app/components/legacy/text'
import { TextField } from 'app/components/legacy/text-field'
import { ErrorLine } from 'app/components/steps'
import { Headline } from 'app/design-system/components/atoms/headline'
import { getErrorMessage } from 'app/dialogs/error-message'
import { useTask } from 'app/dialogs/use-task'
import { push } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useState } from 'react'
import { SignupPage } from './signup-page'

const LONGEST_NAME = 50

export function SignupUsernameScreen({ navigation }: ScreenProps<'signupUsernameScreen'>) {
  const { userStore } = useStores()
  const [username, setUsername] = useState(userStore.username ?? '')
  const [error, setError] = useState('')
  const { isBusy, run } = useTask()

  const handlePressNext = async () => {
    if (!username) return
    const isSaved = await run(
      () => userStore.updateUserProfile(username),
      (failure) =>
        setError(
          failure.kind === 'conflict' ? translate('signupUsernameScreen.conflictError') : getErrorMessage(failure),
        ),
    )
    if (isSaved && navigation.isFocused()) push(navigation, 'confirmUsernameScreen')
  }
  return (
    <SignupPage
      onBack={navigation.goBack}
      rightTx="common.next"
      buttonTx="common.next"
      onRightPress={handlePressNext}
      onPress={handlePressNext}
      isDisabled={!username}
      isBusy={isBusy}
    >
      <Headline>
        <Text preset="header" tx="signupUsernameScreen.createUsername" />
      </Headline>
      <Text preset="secondary" tx="signupUsernameScreen.helpYourFriends" />
      <TextField
        preset="round"
        style={{ alignSelf: 'stretch' }}
        autoFocus
        value={username}
        onChangeText={(text) => {
          setUsername(text)
          setError('')
        }}
        placeholderTx="signupUsernameScreen.username"
        maxLength={LONGEST_NAME}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={handlePressNext}
      />
      <ErrorLine text={error} />
    </SignupPage>
  )
}

import { isUnanswered } from 'app/api/result'
import { Header } from 'app/components/legacy/header'
import { Text } from 'app/components/legacy/text'
import { TextField, TextFieldPassword } from 'app/components/legacy/text-field'
import { Screen } from 'app/components/screen'
import { ErrorLine } from 'app/components/steps'
import { Button } from 'app/design-system/components/atoms/button'
import { getErrorMessage } from 'app/dialogs/error-message'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { spacing } from 'app/theme'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

/** Signs in by name and password, then continues with any missing sign-up steps. */
export function LoginScreen({ navigation }: ScreenProps<'loginPasswordScreen'>) {
  const { userStore, navigationStore } = useStores()
  const [username, setUsername] = useState('')
  const [password, setPassword] = useState('')
  const [error, setError] = useState('')
  const { isBusy, run } = useTask()
  const isComplete = Boolean(username && password)

  const signIn = async () => {
    const result = await userStore.login(username.trim(), password)
    if (result.kind !== 'ok' || !navigation.isFocused()) return result
    if (!userStore.phone_number) {
      show(navigation, 'signupUsernameScreen', undefined)
      return result
    }
    const access = await userStore.checkUserAppAccess()
    if (isUnanswered(access) || access.kind === 'stale') return access
    if (access.kind === 'ok') navigationStore.setShowAuthFlow(false)
    else show(navigation, 'usernameReservedScreen', undefined)
    return result
  }
  const loginPressed = () => {
    setError('')
    void run(signIn, (failure) =>
      setError(
        failure.kind === 'unauthorized' ? translate('loginScreen.invalidUsernamePassword') : getErrorMessage(failure),
      ),
    )
  }
  const type = (set: (text: string) => void) => (text: string) => {
    set(text)
    setError('')
  }
  return (
    <Screen>
      <Header
        leftIcon="back"
        onLeftPress={navigation.goBack}
        headerTx="secondExampleScreen.howTo"
        titleStylePreset="title"
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text preset="header" tx="WelcomeScreen.welcomeBack" accessibilityRole="header" />
        <TextField
          preset="round"
          value={username}
          onChangeText={type(setUsername)}
          placeholderTx="loginScreen.usernamePlaceholder"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="username"
        />
        <TextFieldPassword
          value={password}
          onChangeText={type(setPassword)}
          placeholderTx="loginScreen.passwordPlaceholder"
          onSubmitEditing={() => isComplete && loginPressed()}
        />
        <ErrorLine text={error} />
        <Button tx="loginScreen.login" disabled={!isComplete} loading={isBusy} onPress={loginPressed} />
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({ content: { gap: spacing[4], padding: spacing[6] } })

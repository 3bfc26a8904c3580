import { StackActions } from '@react-navigation/native'
import { isUnanswered } from 'app/api/result'
import { CodeField } from 'app/components/code-field'
import { FieldScreen } from 'app/components/field-screen'
import { Button } from 'app/components/legacy/button'
import { Text } from 'app/components/legacy/text'
import { tolvaSupportUrl } from 'app/config/links'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { getServerMessage } from 'app/dialogs/error-message'
import { useTask } from 'app/dialogs/use-task'
import { goOnJoiningCommunity } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { useEmailCheck } from './use-email-check'

const LENGTH = 6

/** Asks for the code that was mailed. */
export function VerifyEmailCodeScreen({ route, navigation }: ScreenProps<'verifyEmailCodeScreen'>) {
  const { email, ...params } = route.params
  const { userStore } = useStores()
  const { mailCode, checkCode } = useEmailCheck(params)
  const field = useRef<TextInput>(null)
  const [code, setCode] = useState('')
  const [resent, setResent] = useState<string>()
  const { isBusy, run } = useTask()

  useEffect(() => {
    if (!email) navigation.goBack()
  }, [email, navigation])

  const submit = async () => {
    const result = await checkCode(code)
    if (result.kind !== 'ok' || !navigation.isFocused()) return result
    if (params.type === 'community-verification') {
      const { type, ...entry } = params
      navigation.dispatch(StackActions.pop(2)) // also closes the page that asked for the address
      goOnJoiningCommunity({ ...entry, code })
      return result
    }
    const access = await userStore.checkUserAppAccess()
    if (isUnanswered(access) || access.kind === 'stale' || !navigation.isFocused()) return access
    if (access.kind === 'ok') navigation.navigate('gamesStack', { screen: 'addGamesScreen', params: { signUp: true } })
    else navigation.navigate('usernameReservedScreen', { noInvite: 'Email' }, { pop: true })
    return result
  }
  const resend = async () => {
    setResent(undefined)
    setCode('')
    focusKeyboard(field)
    const isSent = await run(
      () => mailCode(email ?? ''),
      (failure) => setResent(getServerMessage(failure)),
    )
    if (isSent) setResent(translate('WelcomeScreen.newCodeSent'))
  }
  return (
    <FieldScreen
      titleTx="studentCommunityVerifyCode.title"
      textTx="studentCommunityVerifyCode.description"
      field={field}
      value={code}
      isComplete={code.length === LENGTH}
      submit={submit}
      getWords={getServerMessage}
      help={{
        questionTx: 'studentCommunityVerifyCode.codeNotWorking',
        linkTx: 'studentCommunityVerifyCode.contactSupport',
        url: tolvaSupportUrl,
      }}
    >
      <CodeField
        forwardRef={field}
        value={code}
        setValue={(typed) => {
          setCode(typed)
          setResent(undefined)
        }}
        cellCount={LENGTH}
        accessibilityLabel={translate('studentCommunityVerifyCode.description')}
      />
      <Button
        preset="transparent"
        tx="studentCommunityVerifyCode.resendCode"
        loading={isBusy}
        onPress={() => void resend()}
      />
      {resent ? (
        <Announcement role="alert">
          <Text preset="text" text={resent} size={13} align="center" />
        </Announcement>
      ) : null}
    </FieldScreen>
  )
}

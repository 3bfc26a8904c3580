import { FieldScreen } from 'app/components/field-screen'
import { TextField } from 'app/components/legacy/text-field'
import { getServerMessage } from 'app/dialogs/error-message'
import { push } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import type { ScreenProps } from 'app/navigators/routes'
import { isValidEmail } from 'app/utils/patterns'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { useEmailCheck } from './use-email-check'

/** Asks for the address that a code is mailed to. */
export function VerifyEmailScreen({ route, navigation }: ScreenProps<'verifyEmailScreen'>) {
  const { params } = route
  const { mailCode, helpUrl } = useEmailCheck(params)
  const field = useRef<TextInput>(null)
  const [email, setEmail] = useState('')

  const send = async () => {
    const result = await mailCode(email)
    if (!navigation.isFocused() || result.kind === 'stale') return result
    if (result.kind === 'ok') push(navigation, 'verifyEmailCodeScreen', { ...params, email })
    else if (params.type === 'invitation-verification' && ['not-found', 'forbidden'].includes(result.kind))
      navigation.navigate('usernameReservedScreen', { noInvite: 'Email' }, { pop: true })
    return result
  }
  return (
    <FieldScreen
      titleTx="studentCommunityVerifyEmail.title"
      textTx="studentCommunityVerifyEmail.description"
      field={field}
      value={email}
      isComplete={isValidEmail(email)}
      submit={send}
      getWords={getServerMessage} // the server's message names the accepted addresses
      help={{
        questionTx: 'studentCommunityVerifyEmail.needHelp',
        linkTx: 'studentCommunityVerifyEmail.learnMore',
        url: helpUrl,
      }}
    >
      {(submit) => (
        <TextField
          preset="round"
          style={{ alignSelf: 'stretch' }}
          forwardedRef={field}
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={submit}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          accessibilityLabel={translate('studentCommunityVerifyEmail.title')}
        />
      )}
    </FieldScreen>
  )
}

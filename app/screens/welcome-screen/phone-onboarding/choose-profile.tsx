import { Text } from 'app/components/legacy/text'
import { ErrorLine, StepButton, StepFrame } from 'app/components/steps'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon } from 'app/design-system/components/atoms/icon'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import type { SentCode } from 'app/models/auth-store/auth-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { pickRoundPicture } from 'app/services/image-picker'
import { observer } from 'mobx-react-lite'
import { use, useEffect } from 'react'
import { TermPolicy } from '../term-policy'
import { AVATAR_SIZE, styles } from './phone-onboarding.styles'

interface ChooseProfileProps {
  isCreating: boolean
  setIsCreating: (isCreating: boolean) => void
  goOn: () => void
  /** The name was taken meanwhile; the name page shows the error. */
  renameUser: () => void
  /** The account exists already, and a sign-in code was sent. */
  signIn: (sentCode: SentCode) => void
  /** The server has deleted the sign-up attempt. */
  expire: () => void
}

export const ChooseProfile = observer(function ChooseProfile({
  isCreating,
  setIsCreating,
  goOn,
  renameUser,
  signIn,
  expire,
}: ChooseProfileProps) {
  const { authStore } = useStores()
  const isOnScreen = use(IsOnScreen)
  const username = authStore.registrationTempUser?.username ?? ''
  const picture = authStore.uploadProfilePictureUri

  useEffect(() => {
    if (isOnScreen) hideKeyboard()
  }, [isOnScreen])

  const choose = () => pickRoundPicture(authStore.setUploadProfilePictureUri)
  const create = async () => {
    setIsCreating(true)
    const result = await authStore.createUserFromRegistrationTempUser()
    setIsCreating(false)
    if (result.kind === 'ok') goOn()
    else if (result.kind === 'not-found') expire()
    else if (result.kind === 'code-sent') signIn(result)
    else if ('code' in result && result.code?.startsWith('USERNAME_')) renameUser()
  }

  return (
    <StepFrame
      titleTx="WelcomeScreen.chooseProfilePicTitle"
      textTx="WelcomeScreen.chooseProfilePicText"
      footer={
        <>
          <ErrorLine text={isCreating ? '' : authStore.errorMessage} />
          <StepButton tx="WelcomeScreen.createAccount" isBusy={isCreating} onPress={create} />
          <TermPolicy isRegistering disabled={isCreating} />
        </>
      }
    >
      <PressableOpacity
        disabled={isCreating}
        onPress={choose}
        accessibilityLabel={translate('WelcomeScreen.chooseProfilePicTitle')}
        style={styles.avatar}
      >
        <UserAvatar size={AVATAR_SIZE} useModerateScale={false} source={picture} username={username} />
        {picture ? null : <Icon icon="plus" size={50} color="tolvaBlue" containerStyle={styles.plus} />}
      </PressableOpacity>
      <Text preset="header" text={username} />
    </StepFrame>
  )
})

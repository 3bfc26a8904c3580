import { Text } from 'app/components/legacy/text'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Headline } from 'app/design-system/components/atoms/headline'
import { goToUserProfileEditScreen } from 'app/go-to'
import { show } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { observer } from 'mobx-react-lite'
import { SignupPage } from './signup-page'

export const OnboardingConfirmUsernameScreen = observer(function OnboardingConfirmUsernameScreen({
  navigation,
}: ScreenProps<'confirmUsernameScreen'>) {
  const { username, profilePictureUrl } = useStores().userStore
  return (
    <SignupPage
      onBack={navigation.goBack}
      rightTx="common.edit"
      buttonTx="common.confirm"
      onRightPress={() => goToUserProfileEditScreen(navigation)}
      onPress={() => show(navigation, 'signupBirthdayScreen', undefined)}
    >
      <UserAvatar size={SCREEN_WIDTH / 4} source={profilePictureUrl} username={username} />
      <Headline>
        <Text preset="header" text={username ?? ''} align="center" />
      </Headline>
      <Text preset="title" tx="signupProfilePictureScreen.welcomeToTolva" align="center" />
      <Text preset="secondary" tx="onboardingUsernameConfirm.pleaseConfirm" align="center" />
    </SignupPage>
  )
})

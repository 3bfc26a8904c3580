import { isUnanswered } from 'app/api/result'
import { Text } from 'app/components/legacy/text'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Image } from 'app/design-system/components/atoms/image'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { pushNotification } from '../welcome-screen/assets'
import { SignupPage } from './signup-page'

/** Only explains notifications: the system's prompt appeared at sign-in. */
export function AllowNotificationsScreen({ navigation }: ScreenProps<'allowNotificationsScreen'>) {
  const { userStore } = useStores()
  const { isBusy, run } = useTask()

  const nextPressed = () =>
    run(async () => {
      const access = await userStore.checkUserAppAccess()
      if (isUnanswered(access) || access.kind === 'stale' || !navigation.isFocused()) return access
      if (access.kind === 'ok') show(navigation, 'gamesStack', { screen: 'addGamesScreen', params: { signUp: true } })
      else show(navigation, 'usernameReservedScreen', undefined)
      return undefined
    })
  return (
    <SignupPage
      rightTx="common.skip"
      buttonTx="common.continue"
      onRightPress={() => show(navigation, 'validatePhoneNumberScreen', undefined)}
      onPress={() => void nextPressed()}
      isBusy={isBusy}
    >
      <Image source={pushNotification} resizeMode="contain" style={styles.picture} />
      <Headline>
        <Text preset="header" tx="allowNotificationsScreen.stayConnected" align="center" />
      </Headline>
      <Text preset="secondary" tx="allowNotificationsScreen.joinGames" align="center" />
    </SignupPage>
  )
}

const styles = StyleSheet.create({ picture: { width: '100%', height: moderateScale(220) } })

import { useNavigation } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { sadVerificationMascotGrey } from 'app/design-system/assets'
import { Button } from 'app/design-system/components/atoms/button'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToDiscoverScreen, waitForNavAnim } from 'app/navigators/go-to'
import { ScrollView } from 'react-native'
import { styles } from './not-found-screen.styles'

/** Stands in place of a page whose object is gone. */
export function NotFoundScreen() {
  const navigation = useNavigation()
  const discover = () => {
    navigation.goBack()
    waitForNavAnim(() => goToDiscoverScreen(null))
  }
  return (
    <Screen>
      <NavigationBar leftPreset="back_button" backgroundColor="white" />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={sadVerificationMascotGrey} withAspectRatio style={styles.mascot} />
        <Text tx="notFoundScreen.title" fontPreset="CALLOUT_MEDIUM" color="grey" textAlign="center" />
        <Text tx="notFoundScreen.subtitle" fontPreset="SUBBODY_BOOK" color="grey" textAlign="center" />
        <Button tx="discoverScreen.discover" preset="cta_small" theme="secondary_grey" onPress={discover} />
      </ScrollView>
    </Screen>
  )
}

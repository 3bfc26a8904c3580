import { useNavigation } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { sadVerificationMascotGrey } from 'app/design-system/assets'
import { Button } from 'app/design-system/components/atoms/button'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToDiscoverScreen, waitForNavAnim } from 'app/go-to'
import { spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { ScrollView, StyleSheet } from 'react-native'

/** Shown when a page's object no longer exists. */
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
        <Headline>
          <Text tx="notFoundScreen.title" fontPreset="CALLOUT_MEDIUM" color="grey" textAlign="center" />
        </Headline>
        <Text tx="notFoundScreen.subtitle" fontPreset="SUBBODY_BOOK" color="grey" textAlign="center" />
        <Button tx="discoverScreen.discover" preset="cta_small" theme="secondary_grey" onPress={discover} />
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing[4], paddingHorizontal: spacing[5], paddingTop: moderateScale(100) },
  mascot: { width: moderateScale(80) },
})

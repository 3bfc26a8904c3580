import { Button } from 'app/components/legacy/button'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { tolvaLogo } from 'app/screens/shared-assets'
import { moderateScale } from 'app/theme/scale'
import { View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { welcomeScreenArtwork } from './assets'
import { FiveTaps } from './five-taps'
import { TermPolicy } from './term-policy'
import { styles } from './welcome.styles'

export { DEFAULT_GET_STARTED_CONTAINER_HEIGHT } from './welcome.styles'

interface WelcomeProps {
  /** Height of the white panel. */
  openRegisterAnim: SharedValue<number>
  /** Opacity of the panel's content. */
  fadeAnim: SharedValue<number>
  setLoginOptionsPage: () => void
  setPhoneOnboardingPage: () => void
}

export function Welcome({ openRegisterAnim, fadeAnim, setLoginOptionsPage, setPhoneOnboardingPage }: WelcomeProps) {
  const { top } = useSafeAreaInsets()
  const panel = useAnimatedStyle(() => ({ height: openRegisterAnim.value }))
  const buttons = useAnimatedStyle(() => ({ opacity: fadeAnim.value }))
  return (
    <View style={[styles.page, { paddingTop: top + moderateScale(36) }]}>
      <FiveTaps>
        <Headline>
          <Image source={tolvaLogo} withAspectRatio style={styles.logo} accessibilityLabel="Tolva" />
        </Headline>
      </FiveTaps>
      <Text tx="WelcomeScreen.tagLine" fontPreset="BODY_BOOK" color="white" style={styles.tagLine} />
      <View style={styles.room}>
        <Image source={welcomeScreenArtwork} resizeMode="contain" style={styles.artwork} />
      </View>
      <Text
        tx="WelcomeScreen.footerText"
        fontPreset="SMALL_BOOK"
        color="white"
        textAlign="center"
        style={styles.footer}
      />
      <Animated.View style={[styles.panel, panel]}>
        <Animated.View style={[styles.buttons, buttons]}>
          <View testID="Welcome.Login.Button">
            <Button
              preset="basic"
              tx="WelcomeScreen.login"
              onPress={setLoginOptionsPage}
              style={styles.login}
              textStyle={styles.loginText}
            />
          </View>
          <View testID="Welcome.Registration.Button">
            <Button tx="WelcomeScreen.joinTolva" onPress={setPhoneOnboardingPage} textStyle={styles.joinText} />
          </View>
          <TermPolicy />
        </Animated.View>
      </Animated.View>
    </View>
  )
}

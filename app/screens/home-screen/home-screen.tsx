import { Screen } from 'app/components/screen'
import { Image } from 'app/design-system/components/atoms/image'
import { Loader } from 'app/design-system/components/atoms/loader'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToCreatePostScreen } from 'app/go-to'
import { lazy } from 'app/lazy/lazy'
import type { ScreenProps } from 'app/navigators/routes'
import { tolvaLogo } from 'app/screens/shared-assets'
import { color } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { HomeGreeting } from './home-greeting'
import { useArrival } from './use-arrival'
import { useReturn } from './use-return'

const GameConnectBanner = lazy(() => import('app/components/game-connect-banner'), 'GameConnectBanner', null)
const greeting = <HomeGreeting />
const Feed = lazy(
  () => import('./feed'),
  'Feed',
  <>
    {greeting}
    <Loader size={30} containerStyle={{ alignItems: 'center', paddingVertical: moderateScale(30) }} />
  </>,
)

export const HomeScreen = ({ navigation }: ScreenProps<'homeScreen'>) => {
  useArrival()
  useReturn(navigation)
  return (
    <Screen
      statusBarColor={color.homeHeader}
      backgroundColor={palette.navBG}
      testID="Home.Screen"
      screenOverlayOptions={{
        showCreateButton: true,
        createPostOnPress: () => goToCreatePostScreen(navigation, { entryPoint: 'home' }),
        showLobbyDetailWidget: true,
      }}
    >
      <NavigationBar
        testID="Home.NavBar"
        leftPreset="social_side_bar"
        leftTestID="UserAvatar"
        rightPreset="notifications"
        rightTestID="Notifcations"
        titleComponent={
          <Image
            source={tolvaLogo}
            withAspectRatio
            tintColor={palette.tolvaBlue}
            style={styles.logo}
            accessibilityLabel="Tolva"
            testID="Home.NavBar.TolvaLogo"
          />
        }
      />
      <GameConnectBanner source="home" navigation={navigation} />
      <Feed header={greeting} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  logo: { height: moderateScale(22) },
})

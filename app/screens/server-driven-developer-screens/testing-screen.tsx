import { Screen } from 'app/components/screen'
import { API } from 'app/config/build-config'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { goToServerDrivenScreen } from 'app/go-to'
import { navigationPush } from 'app/go-to/navigate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

const LIVE_PAGE = '/server-driven-ui/testing'

const sections = [
  {
    heading: 'Test Component',
    description: 'Test hardcoded component from',
    path: '/server-driven-ui-component-screen',
    button: 'Go to Component Test',
    open: () => navigationPush('serverDrivenUIComponentScreen'),
  },
  {
    heading: 'Test JSX',
    description: 'Test experimental JSX component from',
    path: '/server-driven-ui-jsx-screen',
    button: 'Go to JSX Test',
    open: () => navigationPush('serverDrivenUIJSXScreen'),
  },
  {
    heading: 'Test URL',
    description: 'Test real API response from',
    path: `${API}${LIVE_PAGE}`,
    button: 'Go to URL Test',
    open: () => goToServerDrivenScreen(null, { url: LIVE_PAGE }),
  },
]

/** Links to test pages for developers of server-driven UI. */
export const ServerDrivenUITestingScreen = () => (
  <Screen backgroundColor={palette.white} statusBarColor={palette.navBG}>
    <NavigationBar leftPreset="back_button" titleText="Server Driven UI" />
    <View style={styles.content}>
      {sections.map(({ heading, description, path, button, open }, at) => (
        <View key={heading}>
          {at ? <SpacerRow size={20} color="white" /> : null}
          <Text text={heading} fontPreset="CALLOUT_MEDIUM" style={styles.text} />
          <Text text={`${description}\n`} fontPreset="SMALL_BOOK" style={styles.text}>
            <Text text={path} fontPreset="SMALL_BOLD" />
          </Text>
          <Button text={button} onPress={open} />
        </View>
      ))}
    </View>
  </Screen>
)

const styles = StyleSheet.create({
  content: { padding: moderateScale(20), paddingBottom: 0 },
  text: { marginBottom: moderateScale(12) },
})

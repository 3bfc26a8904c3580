import { Screen } from 'app/components/screen'
import { Text } from 'app/components/text'
import { ScrollView } from 'react-native'
import { SettingsHeader } from '../settings-screen/settings-header'
import { styles } from './about-tolva-screen.styles'

export const AboutTolvaScreen = () => (
  <Screen>
    <SettingsHeader headerTx="aboutTolvaScreen.title" />
    <ScrollView contentContainerStyle={styles.content}>
      <Text preset="header" tx="aboutTolvaScreen.about" accessibilityRole="header" />
      <Text preset="secondary" tx="aboutTolvaScreen.text" />
    </ScrollView>
  </Screen>
)

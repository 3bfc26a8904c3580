import { Text } from 'app/components/legacy/text'
import { Screen } from 'app/components/screen'
import { spacing } from 'app/theme'
import { ScrollView, StyleSheet } from 'react-native'
import { SettingsHeader } from './settings-screen/settings-header'

export const AboutTolvaScreen = () => (
  <Screen>
    <SettingsHeader headerTx="aboutTolvaScreen.title" />
    <ScrollView contentContainerStyle={styles.content}>
      <Text preset="header" tx="aboutTolvaScreen.about" accessibilityRole="header" />
      <Text preset="secondary" tx="aboutTolvaScreen.text" />
    </ScrollView>
  </Screen>
)

const styles = StyleSheet.create({ content: { padding: spacing[5], gap: spacing[3] } })

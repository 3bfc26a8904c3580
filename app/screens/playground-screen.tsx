import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'

/** Empty: a place to try things out. */
export const PlaygroundScreen = () => (
  <Screen>
    <NavigationBar leftPreset="back_button" titleTx="settings.playground" />
  </Screen>
)

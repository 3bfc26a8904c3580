import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'

/** Shown while a page's object couldn't be loaded. */
export const FailedScreen = ({ onRetry }: { onRetry: () => void }) => (
  <Screen>
    <NavigationBar leftPreset="back_button" backgroundColor="white" />
    <ListState state="error" onRetry={onRetry} />
  </Screen>
)

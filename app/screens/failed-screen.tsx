import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import type { ReactElement } from 'react'

interface FailedScreenProps {
  onRetry: () => void
  /** The page's own bar, if it has more than a back button. */
  bar?: ReactElement
}

/** Shown while a page's object couldn't be loaded. */
export const FailedScreen = ({
  onRetry,
  bar = <NavigationBar leftPreset="back_button" backgroundColor="white" />,
}: FailedScreenProps) => (
  <Screen>
    {bar}
    <ListState state="error" onRetry={onRetry} />
  </Screen>
)

import { CreateButton } from '../create-button'

export interface ScreenOverlayOptions {
  showCreateButton?: boolean
  createPostOnPress?: () => void
  /** While the user is in a lobby. */
  showLobbyDetailWidget?: boolean
}

interface ScreenOverlayProps {
  options: ScreenOverlayOptions
  accessibilityLabel: string
}

/** What floats over the content of a screen. */
export const ScreenOverlay = ({ options, accessibilityLabel }: ScreenOverlayProps) =>
  options.showCreateButton ? (
    <CreateButton createPostOnPress={options.createPostOnPress} accessibilityLabel={`${accessibilityLabel}.Create`} />
  ) : null

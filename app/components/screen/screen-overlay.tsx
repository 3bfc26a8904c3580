import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { CreateButton } from '../create-button'
import { LobbyDetailWidget } from '../lobby-detail-widget'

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
export const ScreenOverlay = observer(({ options, accessibilityLabel }: ScreenOverlayProps) => {
  const { lobbyStore } = useStores()
  const { showCreateButton, createPostOnPress, showLobbyDetailWidget } = options
  return (
    <>
      {showCreateButton ? (
        <CreateButton createPostOnPress={createPostOnPress} accessibilityLabel={`${accessibilityLabel}.Create`} />
      ) : null}
      {showLobbyDetailWidget && lobbyStore.isInLobby ? (
        <LobbyDetailWidget accessibilityLabel={`${accessibilityLabel}.LobbyDetailWidget`} />
      ) : null}
    </>
  )
})

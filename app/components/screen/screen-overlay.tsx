import { lazy } from 'app/lazy/lazy'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { CreateButton } from '../create-button'

const LobbyDetailWidget = lazy(() => import('../lobby-detail-widget/lobby-detail-widget'), 'LobbyDetailWidget', null)

/** Free space at the end of scrolling content, so that its last rows can clear the floating controls. */
export const OVERLAY_SPACE = moderateScale(150)

export interface ScreenOverlayOptions {
  showCreateButton?: boolean
  createPostOnPress?: () => void
  /** The lobby card shows only while the user is in a lobby. */
  showLobbyDetailWidget?: boolean
}

interface ScreenOverlayProps {
  options: ScreenOverlayOptions
  testID: string
}

/** The floating parts of a screen: create button and lobby card. */
export const ScreenOverlay = observer(({ options, testID }: ScreenOverlayProps) => {
  const { lfgStore, lobbyStore } = useStores()
  const { showCreateButton, createPostOnPress, showLobbyDetailWidget } = options
  return (
    <View style={[StyleSheet.absoluteFill, lfgStore.minimized && styles.aboveSearch]} pointerEvents="box-none">
      {showCreateButton ? <CreateButton createPostOnPress={createPostOnPress} testID={`${testID}.Create`} /> : null}
      {showLobbyDetailWidget && lobbyStore.isInLobby ? (
        <LobbyDetailWidget testID={`${testID}.LobbyDetailWidget`} />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  /** Leaves room for the bar of a minimised player search. */
  aboveSearch: { bottom: 70 },
})

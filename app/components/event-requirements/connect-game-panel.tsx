import { CS2_GAME_ID } from 'app/config/build-config'
import { showFailure } from 'app/dialogs/show-failure'
import { goGameVerificationScreen, goToCS2VerificationScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import type { RequirementPanelProps } from './event-requirement-panel'
import { ProofPanel } from './proof-panel'

const source = 'event-requirement'

export const EventRequirementConnectGamePanel = observer(function EventRequirementConnectGamePanel(
  props: RequirementPanelProps,
) {
  const { gameConnectStore, gameStore, gameVerificationStore } = useStores()
  const { game_id } = props.requirement
  const connect = async () => {
    gameVerificationStore.setGameConnectSource(source)
    if (game_id === CS2_GAME_ID) return goToCS2VerificationScreen(null)
    gameConnectStore.setGameConnectSource(source)
    if (!gameVerificationStore.hasSignOn(game_id)) {
      return goGameVerificationScreen(null, { backTitle: translate('common.event') })
    }
    showFailure(await gameVerificationStore.authorizeGame(game_id ?? ''))
  }
  return <ProofPanel {...props} given={gameStore.userGames.length} prove={() => void connect()} />
})

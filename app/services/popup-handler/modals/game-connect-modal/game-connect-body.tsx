import { tolvaSupportUrl } from 'app/config/links'
import { Loader } from 'app/design-system/components/atoms/loader'
import { goGameVerificationScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { openLink } from 'app/platform/links/open-link'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { GameConnectCancel } from './game-connect-cancel'
import { GameConnectError } from './game-connect-error'
import { GameConnectPending } from './game-connect-pending'
import { GameConnectStart } from './game-connect-start'
import { GameConnectSuccess } from './game-connect-success'

/** The popup fades out first. */
const PAUSE = 500

export const GameConnectBody = observer(function GameConnectBody() {
  const { gameConnectStore: store } = useStores()
  const { closeGameConnect, cancelGameConnect, confirmGameConnect, gameConnectErrorHelpLink: helpLink } = store
  const { gameName, game_avatar_url, gamer_tag, platformName } = store.gameConnectData ?? {}

  const closeAndOpen = (url: string) => () => {
    closeGameConnect()
    setTimeout(() => void openLink({ url }), PAUSE)
  }
  const openGames = () => {
    closeGameConnect()
    goGameVerificationScreen(null, { signUp: false })
  }
  switch (store.gameConnectState) {
    case 'loading':
      return <Loader size={30} color="white" containerStyle={{ alignItems: 'center', padding: moderateScale(40) }} />
    case 'start':
      return (
        <GameConnectStart
          gameName={gameName ?? ''}
          gameAvatarUrl={game_avatar_url ?? ''}
          gamerTag={gamer_tag ?? ''}
          onCancel={() => void cancelGameConnect()}
          onContinue={() => void confirmGameConnect()}
        />
      )
    case 'pending':
      return <GameConnectPending onCancel={() => void cancelGameConnect()} />
    case 'cancel':
      return (
        <GameConnectCancel
          platformName={platformName ?? ''}
          gameConnectSource={store.gameConnectSource}
          onGameScreen={openGames}
          onTapSupport={closeAndOpen(tolvaSupportUrl)}
          onClose={closeGameConnect}
        />
      )
    case 'done':
      return <GameConnectSuccess communities={store.defaultCommunities} onClose={closeGameConnect} />
    case 'error':
      return (
        <GameConnectError
          text={store.gameConnectErrorMessage ?? ''}
          onTapNeedHelp={helpLink ? closeAndOpen(helpLink) : undefined}
          onTapSupport={closeAndOpen(tolvaSupportUrl)}
          onClose={closeGameConnect}
        />
      )
    default:
      return null
  }
})

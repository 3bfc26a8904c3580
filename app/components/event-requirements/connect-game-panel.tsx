import { CS2_GAME_ID } from 'app/config/build-config'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToCS2VerificationScreen } from 'app/navigators/go-to'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { EventRequirementPanel, type RequirementPanelProps } from './event-requirement-panel'

const source = 'event-requirement'

export const EventRequirementConnectGamePanel = observer(function EventRequirementConnectGamePanel({
  requirement: { event_id, game_id, title, sub_title, status },
  onPress,
}: RequirementPanelProps) {
  const { eventStore, gameConnectStore, gameStore, gameVerificationStore } = useStores()
  const gameCount = gameStore.userGames.length
  // A new game may be the one.
  useEffect(() => void eventStore.getEvent(event_id)?.fetchEventRequirements(false), [eventStore, event_id, gameCount])

  const connect = async () => {
    gameVerificationStore.setGameConnectSource(source)
    if (game_id === CS2_GAME_ID) return goToCS2VerificationScreen(null)
    gameConnectStore.setGameConnectSource(source)
    tellFailure(await gameVerificationStore.authorizeGame(game_id ?? ''))
  }
  const isMet = status === 'fulfilled'
  return (
    <EventRequirementPanel
      status={status}
      titleText={title}
      subTitleText={sub_title}
      disabled={isMet && !onPress}
      onPress={() => {
        onPress?.()
        if (!isMet) void connect()
      }}
    />
  )
})

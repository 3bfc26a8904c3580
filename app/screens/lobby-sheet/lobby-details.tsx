import { SlidePanel } from 'app/components/slide-panel'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { Reachable } from 'app/platform/accessibility/reachable'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { InviteLobbyFriends } from '../create-lobby/invite-lobby-friends'
import { Footer } from './footer/footer'
import { Header } from './header'
import { InvitedLobbyMemberDetails } from './invited-lobby-member-details'
import { LobbyMemberDetails } from './lobby-member-details'
import { LobbyRows } from './lobby-rows'

interface Props {
  open(): void
  close: CloseSheet
  currentLobbyMember: LobbyPerson | null
  setCurrentLobbyMember(member: LobbyPerson | null): void
  showEndorse(member: LobbyPerson): void
}

/** The sheet's content, remounted at each opening. A member's details slide over it. */
export const LobbyDetails = observer(
  ({ open, close, currentLobbyMember, setCurrentLobbyMember, showEndorse }: Props) => {
    const { lobbyStore } = useStores()
    const { isInLobby, slideToLobbyDetailsScreen } = lobbyStore
    const [chosen, setScreen] = useState(currentLobbyMember ? 'member-details' : 'main')
    // A notification may open the lobby during an endorsement, which clears the member.
    const screen = chosen === 'member-details' && !currentLobbyMember ? 'main' : chosen
    const [invitedLobbyMember, setInvitedLobbyMember] = useState<LobbyPerson | null>(null)
    const showMain = () => setScreen('main')

    useEffect(() => {
      if (!isInLobby) close()
    }, [isInLobby, close])

    useEffect(() => {
      if (!slideToLobbyDetailsScreen) return
      setScreen(slideToLobbyDetailsScreen)
      lobbyStore.clearSlideToLobbyDetailsScreen()
    }, [slideToLobbyDetailsScreen, lobbyStore])

    const showPerson = (person: LobbyPerson) => {
      if (person.isRequest) setInvitedLobbyMember(person)
      else setCurrentLobbyMember(person)
      setScreen(person.isRequest ? 'invited-member-details' : 'member-details')
    }

    return (
      <View style={styles.sheet}>
        <Reachable isReachable={screen === 'main'} style={styles.sheet}>
          <Header open={open} close={close} onPressInvite={() => setScreen('invite-friends')} />
          <LobbyRows close={close} onPressPerson={showPerson} />
          <Footer close={close} />
        </Reachable>
        {screen === 'invite-friends' ? (
          <SlidePanel accessibilityLabel={translate('createLobby.inviteFriends')} onGone={showMain}>
            {(goBack) => <InviteLobbyFriends onPressBack={goBack} onPressDone={goBack} close={close} />}
          </SlidePanel>
        ) : null}
        {screen === 'member-details' && currentLobbyMember ? (
          <SlidePanel accessibilityLabel={currentLobbyMember.username} onGone={showMain}>
            {(goBack) => <LobbyMemberDetails member={currentLobbyMember} {...{ close, goBack, showEndorse }} />}
          </SlidePanel>
        ) : null}
        {screen === 'invited-member-details' && invitedLobbyMember ? (
          <SlidePanel accessibilityLabel={invitedLobbyMember.username} onGone={showMain}>
            {(goBack) => <InvitedLobbyMemberDetails member={invitedLobbyMember} {...{ close, goBack }} />}
          </SlidePanel>
        ) : null}
      </View>
    )
  },
)

const styles = StyleSheet.create({ sheet: { flex: 1 } })

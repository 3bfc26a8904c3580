import { BottomSheet, type CloseSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { lazy } from 'app/lazy/lazy'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { reaction } from 'mobx'
import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  use,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react'

const LobbyDetails = lazy(() => import('./lobby-details'), 'LobbyDetails')
const EndorseUser = lazy(() => import('./endorse-user'), 'EndorseUser')

export interface WithLobbyDetails {
  /** Opens the lobby sheet. */
  showLobbyDetails(ignored?: unknown): void
}

const LobbyDetailsContext = createContext<WithLobbyDetails['showLobbyDetails']>(() => {})

/** Injects `showLobbyDetails`. */
export const withLobbyDetails =
  <Props extends object>(Component: ComponentType<Props & WithLobbyDetails>) =>
  (props: Props) => <Component {...props} showLobbyDetails={use(LobbyDetailsContext)} />

/** The lobby sheet and the endorsement sheet. Opening one closes the other. */
export const LobbyDetailsProvider = ({ children }: PropsWithChildren) => {
  const { lobbyStore } = useStores()
  const lobbySheet = useSheetRef()
  const endorseSheet = useSheetRef()
  /** The member whose details are open; kept while the endorsement sheet replaces the lobby sheet. */
  const [currentLobbyMember, setCurrentLobbyMember] = useState<LobbyPerson | null>(null)
  const isEndorsing = useRef(false)
  const open = useCallback(() => lobbySheet.current?.present(), [])
  const close = useCallback<CloseSheet>((then) => lobbySheet.current?.close(then), [])

  useEffect(
    () =>
      reaction(
        // After a failed request, the user may be in a lobby that isn't known yet.
        () => lobbyStore.shouldOpenLobby && (lobbyStore.isInLobby || lobbyStore.isLobbyKnown),
        (isDue) => {
          if (!isDue) return
          if (lobbyStore.isInLobby) open()
          lobbyStore.clearShouldOpenLobby()
        },
        { fireImmediately: true },
      ),
    [lobbyStore, open],
  )

  const showEndorse = (member: LobbyPerson) => {
    isEndorsing.current = true
    setCurrentLobbyMember(member)
    close()
    endorseSheet.current?.present()
  }
  const returnToLobby = (makesWay: boolean) => {
    isEndorsing.current = false
    if (makesWay) setCurrentLobbyMember(null)
    else open()
  }

  return (
    <LobbyDetailsContext value={open}>
      {children}
      <BottomSheet
        sheetRef={lobbySheet}
        accessibilityLabel={translate('common.lobby')}
        onDismiss={() => isEndorsing.current || setCurrentLobbyMember(null)}
      >
        <LobbyDetails {...{ open, close, currentLobbyMember, setCurrentLobbyMember, showEndorse }} />
      </BottomSheet>
      <BottomSheet
        sheetRef={endorseSheet}
        snapPoints={['50%']}
        accessibilityLabel={translate('endorseUser.endorseUserTitle')}
        onDismiss={returnToLobby}
      >
        <EndorseUser currentLobbyMember={currentLobbyMember} close={() => endorseSheet.current?.close()} />
      </BottomSheet>
    </LobbyDetailsContext>
  )
}

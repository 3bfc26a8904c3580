import { closeSearchPages } from 'app/go-to'
import { lazy } from 'app/lazy/lazy'
import { useStores } from 'app/models/root-store/root-store-context'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type ComponentType, createContext, type PropsWithChildren, use, useCallback, useEffect } from 'react'
import { useSearchPolls } from './use-search-polls'

const LookingForGroup = lazy(() => import('./looking-for-group'), 'LookingForGroup', null)

export interface WithLookingForGroup {
  /** Opens the sheet of the user's search, also when it is minimised. */
  showLfg(): void
}

const LookingForGroupContext = createContext<WithLookingForGroup['showLfg']>(() => {})

/** Injects `showLfg`. */
export const withLookingForGroup =
  <Props extends object>(Component: ComponentType<Props & WithLookingForGroup>) =>
  (props: Props) => <Component {...props} showLfg={use(LookingForGroupContext)} />

/** Follows the user's search on every page, and opens the lobby of the group that was found. */
export const LookingForGroupProvider = observer(({ children }: PropsWithChildren) => {
  const { lfgStore, userStore } = useStores()
  const { currentLFGEvent, isCancelled } = lfgStore
  const { id, status = '' } = currentLFGEvent ?? {}
  const isRunning = userStore.isLoggedIn && !!id && !isCancelled
  const isHidden = !userStore.isLoggedIn || !lfgStore.isOverPages
  // On every page: members of a lobby may leave the one on which they wait for the others.
  useSearchPolls(isRunning && status !== 'accepted')

  useEffect(() => {
    if (isHidden) lfgStore.setMinimized(false)
  }, [lfgStore, isHidden])
  useEffect(() => {
    if (status === 'accepted') void lfgStore.enterLobby()
    if (isCancelled) void lfgStore.getCurrentLFGEvent()
  }, [lfgStore, id, status, isCancelled])

  useEffect(
    () =>
      reaction(
        () => lfgStore.enteredFor,
        (isEntered) => isEntered && closeSearchPages(),
      ),
    [lfgStore],
  )

  const showLfg = useCallback(() => {
    lfgStore.setMinimized(false)
  }, [lfgStore])
  return (
    <LookingForGroupContext value={showLfg}>
      {children}
      {isHidden ? null : <LookingForGroup />}
    </LookingForGroupContext>
  )
})

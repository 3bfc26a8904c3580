import { getActiveRoutes } from 'app/go-to/navigation-state'
import type { ContainerRef } from 'app/go-to/root-navigation'
import { useStores } from 'app/models/root-store/root-store-context'
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'

/**
 * A `navigationKey` that resets the sign-up pages when the user is signed out on them, e.g. by an expired session. Some
 * of these pages can't be left, and the last would open Home without a user.
 */
export function useJoiningKey(container: ContainerRef) {
  const { userStore } = useStores()
  const [signOuts, setSignOuts] = useState(0)
  useEffect(
    () =>
      reaction(
        () => userStore.isLoggedIn,
        (isLoggedIn) => {
          const open = getActiveRoutes(container.current?.getRootState()) ?? []
          const isJoining = open[0]?.name === 'loginNavigator' && open.at(-1)?.name !== 'welcomeScreen'
          if (!isLoggedIn && isJoining) setSignOuts((count) => count + 1)
        },
      ),
    [userStore, container],
  )
  return String(signOuts)
}

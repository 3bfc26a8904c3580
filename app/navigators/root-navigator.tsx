import { NavigationContainer, type NavigationContainerProps } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { useOpenSheets } from 'app/design-system/components/molecules/bottom-sheet'
import { countPagesToClose, getActiveRoutes } from 'app/go-to/navigation-state'
import { type ContainerRef, dispatchEarlyActions } from 'app/go-to/root-navigation'
import { useStores } from 'app/models/root-store/root-store-context'
import { setPagesToClose } from 'app/platform/navigation/back-press'
import { useCloseOwnPage } from 'app/platform/navigation/close-own-page'
import { setFreezing } from 'app/platform/navigation/covered-screens'
import { blockSecondPress } from 'app/platform/touch/block-second-press'
import { NotificationHandler } from 'app/push'
import { usePenaltyNotice } from 'app/services/community-penalty'
import { setFirstPageShown } from 'app/utils/first-page'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import type { Routes } from './route'
import { signedInRoutes, signedOutRoutes } from './routes'
import { screenLayout } from './screen-layout'
import { useJoiningKey } from './use-joining-key'

const Stack = createNativeStackNavigator()
setFreezing(true)

const getStack = (showAuthFlow: boolean): Routes => (showAuthFlow ? signedOutRoutes : signedInRoutes)

/** Signing in or out replaces all routes, so no page of the other side stays open. */
const RootStack = observer(({ container }: { container: ContainerRef }) => {
  const { navigationStore } = useStores()
  const joiningKey = useJoiningKey(container)
  return (
    <Stack.Navigator
      UNSTABLE_router={useCloseOwnPage()}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false }}
    >
      {Object.entries(getStack(navigationStore.showAuthFlow)).map(([name, route]) => (
        <Stack.Screen
          key={name}
          name={name}
          navigationKey={joiningKey}
          getComponent={() => route.getComponent(name)}
          options={route.options}
        />
      ))}
    </Stack.Navigator>
  )
})

type Props = Omit<NavigationContainerProps, 'children'> & { ref: ContainerRef }

export const RootNavigator = ({ ref, onStateChange, initialState, ...container }: Props) => {
  const { navigationStore, userStore } = useStores()
  const { dismissAll } = useOpenSheets()
  usePenaltyNotice()
  const shownPage = useRef<string>(undefined)
  return (
    <NavigationContainer
      {...container}
      initialState={userStore.isLoggedIn ? initialState : undefined} // before the sign-in, saved pages lack their user
      ref={ref}
      documentTitle={{ enabled: false }}
      onReady={() => {
        shownPage.current = getActiveRoutes(ref.current?.getRootState())?.at(-1)?.key
        dispatchEarlyActions()
        navigationStore.setIsNavigationReady(true)
        setFirstPageShown()
      }}
      onStateChange={(state) => {
        const open = getActiveRoutes(state) ?? []
        // Nested tabs that appear in the open page don't cover it.
        if (!open.some(({ key }) => key === shownPage.current)) blockSecondPress()
        shownPage.current = open.at(-1)?.key
        setPagesToClose(countPagesToClose(state))
        onStateChange?.(state)
      }}
    >
      <RootStack container={ref} />
      <ErrorBoundary fallback={null}>
        <NotificationHandler closeSheets={dismissAll} />
      </ErrorBoundary>
    </NavigationContainer>
  )
}

import type { InitialState, NavigationContainerRef } from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import { BottomSheetProvider } from 'app/design-system/components/molecules/bottom-sheet'
import { SheetHost } from 'app/design-system/components/molecules/bottom-sheet/sheet-host'
import { Environment } from 'app/models/environment'
import { type RootStore, RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import type { SnapshotIn } from 'mobx-state-tree'
import { createRef } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { getScreenPath, RootNavigation, RootNavigator, setRootNavigation } from '..'

export const signedIn = {
  userStore: { id: 'user-ana', username: 'ana', token: 'token' },
  navigationStore: { showAuthFlow: false },
}

const opened: RootStore[] = []
// Signing out stops pending requests and retries, which would continue after the test.
afterAll(async () => {
  jest.useRealTimers()
  await Promise.all(opened.splice(0).map(({ userStore }) => userStore.logout()))
})

/** The real navigators, with Ana signed in and no server. */
export const openApp = (state: SnapshotIn<typeof RootStoreModel> = signedIn, initialState?: InitialState) => {
  const rootStore = RootStoreModel.create(state, new Environment())
  opened.push(rootStore)
  RootStoreSingleton.setRootStore(rootStore)
  const ref = createRef<NavigationContainerRef<ReactNavigation.RootParamList>>()
  setRootNavigation(ref)
  const { unmount } = render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <RootStoreProvider value={rootStore}>
        <BottomSheetProvider host={SheetHost}>
          <RootNavigator ref={ref} initialState={initialState} />
        </BottomSheetProvider>
      </RootStoreProvider>
    </SafeAreaInsetsContext>,
  )
  const getPages = () =>
    (RootNavigation.getRootState()?.routes ?? []).map((route) => getScreenPath({ routes: [route] }))
  return {
    rootStore,
    unmount,
    /** The navigation container. */
    container: () => ref.current,
    /** The open routes of the root stack, bottom to top, each with its nested pages. */
    getPages,
    do: (what: () => unknown) => act(async () => void (await what())),
  }
}

import type { NavigationContainerRef } from '@react-navigation/native'
import { HEAP_APP_ID } from 'app/config/build-config'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { installTexts } from 'app/i18n/catalogue'
import type { RootStore } from 'app/models/root-store/root-store'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import { chooseFirstPage, setupRootStore } from 'app/models/root-store/setup-root-store'
import { ForegroundService } from 'app/models/voice-store/foreground-service'
import { RootNavigator, setRootNavigation, useBackButtonHandler, useNavigationPersistence } from 'app/navigators'
import { IS_WEB } from 'app/platform/constants'
import { readCredential } from 'app/platform/storage/credentials'
import * as storage from 'app/platform/storage/storage'
import { heapInit, trackHeapEvent } from 'app/platform/telemetry/analytics'
import { GestureRoot } from 'app/platform/touch/gesture-root'
import { hideSplash } from 'app/platform/window/splash'
import { palette } from 'app/theme/design-system'
import { loadFonts } from 'app/theme/load-fonts'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppProviders } from './app-providers'

export const NAVIGATION_PERSISTENCE_KEY = 'NAVIGATION_STATE'

heapInit(HEAP_APP_ID)

/** Loads the code of Home's feed while the app starts: signed-in users wait for its posts first. */
async function fetchHomeFeed() {
  if (IS_WEB && (await readCredential('user-token'))) await import('app/screens/home-screen/feed')
}

async function start() {
  fetchHomeFeed().catch(() => {}) // Home loads it again
  const fonts = loadFonts()
  await installTexts()
  const rootStore = await setupRootStore()
  RootStoreSingleton.setRootStore(rootStore)
  ForegroundService.setRootStore(rootStore)
  await fonts
  return rootStore
}

/** Outlives the activity, which Android may destroy and recreate while the JavaScript runs on, e.g. during a call. */
let started: Promise<RootStore> | undefined

function App() {
  const [rootStore, setRootStore] = useState<RootStore>()
  const navigationRef = useRef<NavigationContainerRef<ReactNavigation.RootParamList>>(null)
  setRootNavigation(navigationRef)
  useBackButtonHandler(navigationRef)
  const { initialNavigationState, hasCheckedNavigationRestore, onNavigationStateChange } = useNavigationPersistence(
    storage,
    NAVIGATION_PERSISTENCE_KEY,
    __DEV__, // restores the page whenever saving a store or a text has reloaded the app
  )

  useEffect(() => trackHeapEvent({ name: 'root-store-changed', payload: { isNull: !rootStore } }), [rootStore])
  useEffect(() => {
    void started?.then(chooseFirstPage)
    started ??= start()
    void started.then(setRootStore)
    hideSplash() // from here on the loader covers the screen
  }, [])

  return (
    <LoadingView
      flex={1}
      flexDirection="column"
      loading={!rootStore}
      color="white"
      fadeOutDelay={1000}
      loadingOverlayContainerStyle={styles.overlay}
    >
      {rootStore && hasCheckedNavigationRestore ? (
        <AppProviders rootStore={rootStore} navigationRef={navigationRef}>
          <RootNavigator
            ref={navigationRef}
            initialState={initialNavigationState}
            onStateChange={onNavigationStateChange}
          />
        </AppProviders>
      ) : null}
    </LoadingView>
  )
}

export const ComponentApp = () => (
  <GestureRoot style={styles.fill}>
    <ErrorBoundary>
      <App />
    </ErrorBoundary>
  </GestureRoot>
)

const styles = StyleSheet.create({ fill: { flex: 1 }, overlay: { backgroundColor: palette.tolvaBlue } })

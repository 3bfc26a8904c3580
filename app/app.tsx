import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { ApiProvider } from 'app/api/api-context'
import { installTexts } from 'app/i18n/catalogue'
import type { RootStore } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import { setupRootStore } from 'app/models/root-store/setup-root-store'
import { RootNavigator, setRootNavigation, useBackButtonHandler, useNavigationPersistence } from 'app/navigators'
import * as storage from 'app/platform/storage'
import { ImageCropperHost } from 'app/services/image-picker'
import { DynamicLinkHandler } from 'app/services/links'
import { ShareHandler } from 'app/services/share-handler'
import { loadFonts } from 'app/theme/load-fonts'
import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'

const NAVIGATION_PERSISTENCE_KEY = 'NAVIGATION_STATE'

async function start() {
  await Promise.all([installTexts(), loadFonts()])
  return setupRootStore()
}

function App() {
  const [rootStore, setRootStore] = useState<RootStore>()
  const navigationRef = useRef<NavigationContainerRef<ParamListBase>>(null)
  setRootNavigation(navigationRef)
  useBackButtonHandler(navigationRef)
  const { initialNavigationState, hasCheckedNavigationRestore, onNavigationStateChange } = useNavigationPersistence(
    storage,
    NAVIGATION_PERSISTENCE_KEY,
  )

  useEffect(() => {
    void start().then((created) => {
      RootStoreSingleton.setRootStore(created)
      setRootStore(created)
    })
  }, [])

  if (!rootStore || !hasCheckedNavigationRestore) return <ActivityIndicator style={styles.fill} />
  return (
    <RootStoreProvider value={rootStore}>
      <ApiProvider value={rootStore.environment.api}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <BottomSheetModalProvider>
            <DynamicLinkHandler navigationRef={navigationRef}>
              <ShareHandler navigationRef={navigationRef} rootStore={rootStore}>
                <RootNavigator
                  ref={navigationRef}
                  initialState={initialNavigationState}
                  onStateChange={onNavigationStateChange}
                />
              </ShareHandler>
            </DynamicLinkHandler>
          </BottomSheetModalProvider>
          <ImageCropperHost />
        </SafeAreaProvider>
      </ApiProvider>
    </RootStoreProvider>
  )
}

export const ComponentApp = () => (
  <GestureHandlerRootView style={styles.fill}>
    <App />
  </GestureHandlerRootView>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })

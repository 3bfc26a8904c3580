import { BottomSheetProvider } from 'app/design-system/components/molecules/bottom-sheet'
import { SheetHost } from 'app/design-system/components/molecules/bottom-sheet/sheet-host'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import type { PropsWithChildren } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'

/** The friends list counts as loaded, though empty: otherwise buttons that add friends would be disabled. */
const rootStore = RootStoreModel.create({ friendsStore: { friendsState: 'done' } }, new Environment())

/** The providers that components need, as in the app. */
export const Frame = ({ children }: PropsWithChildren) => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <RootStoreProvider value={rootStore}>
      <SafeAreaProvider>
        <BottomSheetProvider host={SheetHost}>{children}</BottomSheetProvider>
      </SafeAreaProvider>
    </RootStoreProvider>
  </GestureHandlerRootView>
)

import { ApiProvider } from 'app/api/api-context'
import { ConfirmationModalProvider } from 'app/components/confirmation-modal'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { BottomSheetProvider } from 'app/design-system/components/molecules/bottom-sheet'
import { MentionsContext } from 'app/design-system/components/molecules/text-with-entities-input/mentions'
import type { ContainerRef } from 'app/go-to/root-navigation'
import { lazy } from 'app/lazy/lazy'
import type { RootStore } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { SafeArea } from 'app/platform/window/safe-area'
import { LookingForGroupProvider } from 'app/screens/lfg-sheet/looking-for-group-provider'
import { LobbyDetailsProvider } from 'app/screens/lobby-sheet/lobby-details-provider'
import { BottomSheetContextProvider } from 'app/services/bottom-sheet-context'
import { BottomSheetHandler } from 'app/services/bottom-sheet-handler'
import { InAppNotificationProvider } from 'app/services/in-app-notification'
import { DynamicLinkHandler } from 'app/services/links'
import { NetworkProvider } from 'app/services/network'
import { OverlayHandler } from 'app/services/overlay-handler'
import { PopupHandler } from 'app/services/popup-handler'
import { ShareHandler } from 'app/services/share-handler'
import type { PropsWithChildren } from 'react'

const SheetHost = lazy(
  () => import('app/design-system/components/molecules/bottom-sheet/sheet-host'),
  'SheetHost',
  false,
)
const MentionsView = lazy(() => import('app/components/mentions-view'), 'MentionsView')
const CallNews = lazy(() => import('app/services/call-news'), 'CallNews', null)
const SearchNews = lazy(() => import('app/screens/lfg-sheet/search-news'), 'SearchNews', null)
const ImageCropperHost = lazy(() => import('app/services/image-picker/image-cropper-host'), 'ImageCropperHost', null)

type AppProvidersProps = PropsWithChildren<{ rootStore: RootStore; navigationRef: ContainerRef }>

/** Runs beside the pages. An exception in one host affects nothing else. */
const Host = ({ children }: PropsWithChildren) => <ErrorBoundary fallback={null}>{children}</ErrorBoundary>

/** The app's providers, mounted once for its whole life. */
export const AppProviders = ({ rootStore, navigationRef, children }: AppProvidersProps) => (
  <NetworkProvider>
    <RootStoreProvider value={rootStore}>
      <ApiProvider value={rootStore.environment.api}>
        <SafeArea>
          <InAppNotificationProvider>
            <ConfirmationModalProvider>
              <BottomSheetProvider host={SheetHost}>
                <BottomSheetContextProvider>
                  <LobbyDetailsProvider>
                    <LookingForGroupProvider>
                      <MentionsContext value={{ mentions: rootStore.mentionsStore, MentionsView }}>
                        {children}
                      </MentionsContext>
                    </LookingForGroupProvider>
                  </LobbyDetailsProvider>
                </BottomSheetContextProvider>
                {/* The hosts' overlays stack in the order in which they open, not in this order. */}
                <Host>
                  <DynamicLinkHandler navigationRef={navigationRef} />
                </Host>
                <Host>
                  <ShareHandler navigationRef={navigationRef} rootStore={rootStore} />
                </Host>
                <Host>
                  <OverlayHandler />
                </Host>
                <Host>
                  <PopupHandler />
                </Host>
                <Host>
                  <BottomSheetHandler />
                </Host>
              </BottomSheetProvider>
            </ConfirmationModalProvider>
          </InAppNotificationProvider>
          <Host>
            <CallNews />
          </Host>
          <Host>
            <SearchNews />
          </Host>
          <Host>
            <ImageCropperHost />
          </Host>
        </SafeArea>
      </ApiProvider>
    </RootStoreProvider>
  </NetworkProvider>
)

import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { Failure } from 'app/design-system/components/atoms/failure'
import { translate } from 'app/i18n/translate'
import { TopLayer } from 'app/platform/overlays/top-layer'
import { observer } from 'mobx-react-lite'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { cropRequest } from './crop-request'
import { GalleryCover } from './gallery-cover'
import { ImageCropper } from './image-cropper'

/** Covers the app during cropping. Not a `Modal`: an iPhone is still closing its picker, and wouldn't show one. */
export const ImageCropperHost = observer(function ImageCropperHost() {
  const request = cropRequest.get()
  return (
    <>
      <GalleryCover />
      <TopLayer isVisible={!!request} onBack={() => request?.onChosen()} label={translate('common.cropPicture')}>
        <GestureHandlerRootView style={{ flex: 1 }}>
          {request ? (
            <ErrorBoundary fallback={({ onRetry }) => <Failure onRetry={onRetry} onBack={() => request.onChosen()} />}>
              <ImageCropper {...request} />
            </ErrorBoundary>
          ) : null}
        </GestureHandlerRootView>
      </TopLayer>
    </>
  )
})

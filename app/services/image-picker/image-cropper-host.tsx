import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { Failure } from 'app/design-system/components/atoms/failure'
import { observer } from 'mobx-react-lite'
import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { cropRequest } from './crop-request'
import { ImageCropper } from './image-cropper'

/** Covers the app while a picture is being cropped. */
export const ImageCropperHost = observer(function ImageCropperHost() {
  const request = cropRequest.get()
  return (
    <Modal visible={!!request} animationType="slide" statusBarTranslucent onRequestClose={() => request?.onChosen()}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        {request ? (
          <ErrorBoundary fallback={({ onRetry }) => <Failure onRetry={onRetry} onBack={() => request.onChosen()} />}>
            <ImageCropper {...request} />
          </ErrorBoundary>
        ) : null}
      </GestureHandlerRootView>
    </Modal>
  )
})

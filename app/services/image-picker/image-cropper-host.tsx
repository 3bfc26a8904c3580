import { observer } from 'mobx-react-lite'
import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { cropRequest } from './crop-request'
import { ImageCropper } from './image-cropper'

/** Lies over the whole app while a picture is being cropped. */
export const ImageCropperHost = observer(function ImageCropperHost() {
  const request = cropRequest.get()
  return (
    <Modal visible={!!request} animationType="slide" statusBarTranslucent onRequestClose={() => request?.onChosen()}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        {request ? <ImageCropper {...request} /> : null}
      </GestureHandlerRootView>
    </Modal>
  )
})

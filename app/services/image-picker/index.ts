export { ImageCropperHost } from './image-cropper-host'
export { showImagePicker } from './show-image-picker'

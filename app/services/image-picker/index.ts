export { showImagePicker } from './show-image-picker'

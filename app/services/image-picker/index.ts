export { pickRoundPicture } from './pick-round-picture'
export { showImagePicker } from './show-image-picker'

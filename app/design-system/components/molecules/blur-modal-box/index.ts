export { BlurModal, type BlurModalProps } from './blur-modal'
export { BlurModalBox } from './blur-modal-box'

export { BlurModal, type BlurModalProps } from './blur-modal'
export { BlurModalBox, type BlurModalBoxProps } from './blur-modal-box'

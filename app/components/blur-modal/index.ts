export { BlurModal, type BlurModalProps } from './blur-modal'

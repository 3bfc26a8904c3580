export { ConfirmationModalProvider, type WithConfirmationModal, withConfirmationModal } from './confirmation-modal'

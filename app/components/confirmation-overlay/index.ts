export { ConfirmationOverlay } from './confirmation-overlay'

export { ConfirmationOverlay, type ConfirmationOverlayProps } from './confirmation-overlay'

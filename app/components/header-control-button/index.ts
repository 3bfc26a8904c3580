export { HeaderControlButton, type HeaderControlButtonProps } from './header-control-button'

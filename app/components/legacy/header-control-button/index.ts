export { HeaderControlButton } from './header-control-button'

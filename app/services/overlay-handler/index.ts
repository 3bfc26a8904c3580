export { OverlayHandler } from './overlay-handler'

export { PopupHandler } from './popup-handler'

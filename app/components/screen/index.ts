export { DismissKeyboard } from './dismiss-keyboard'
export { Screen, type ScreenProps } from './screen'
export { ScreenContext } from './screen-context'
export type { ScreenOverlayOptions } from './screen-overlay'

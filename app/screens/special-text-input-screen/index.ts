export { SpecialTextInputScreen } from './special-text-input-screen'

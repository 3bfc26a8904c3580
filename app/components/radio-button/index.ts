export { RadioButton } from './radio-button'

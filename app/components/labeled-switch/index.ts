export { LabeledSwitch } from './labeled-switch'

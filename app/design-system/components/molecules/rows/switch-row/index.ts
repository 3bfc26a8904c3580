export { SwitchRow } from './switch-row'

export { RadioRow, type RadioRowProps, type RadioSection } from './radio-row'
export { SwitchRow, type SwitchRowProps } from './switch-row'

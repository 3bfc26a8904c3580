export { RadioRow } from './radio-row'

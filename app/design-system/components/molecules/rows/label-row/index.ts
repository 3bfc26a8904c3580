export { LabelRow } from './label-row'

export { LabelRow, type LabelRowProps } from './label-row'

export { TextRow, type TextRowProps } from './text-row'

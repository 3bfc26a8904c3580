export { Gutter } from './gutter'

export { DoublePress } from './double-press'

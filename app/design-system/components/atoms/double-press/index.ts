export { DoublePress, type DoublePressProps } from './double-press'

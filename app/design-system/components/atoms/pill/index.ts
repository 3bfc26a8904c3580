export { Pill, type PillProps } from './pill'

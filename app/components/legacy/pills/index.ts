export { type Pill, Pills, type PillsProps } from './pills'

export { Pills, type PillsProps } from './pills'

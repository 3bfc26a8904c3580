export { type PillItem, Pills, type PillsProps } from './pills'

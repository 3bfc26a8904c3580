export { Collapsible } from './collapsible'
export * from './collapsible-cell'

export * from './collapsible-cell'

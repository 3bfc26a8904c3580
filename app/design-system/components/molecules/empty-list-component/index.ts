export * from './empty-list-component'

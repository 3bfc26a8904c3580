export * from './view-more-component'

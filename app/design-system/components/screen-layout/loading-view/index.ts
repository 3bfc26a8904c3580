export * from './loading-view'

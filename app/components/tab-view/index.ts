export * from './tab-view'

export * from './flex-view'

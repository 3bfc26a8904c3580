export * from './flex-text'

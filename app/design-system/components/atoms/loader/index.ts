export * from './loader'

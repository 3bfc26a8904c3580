export * from './panel'

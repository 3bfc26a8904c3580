export * from './overlay'

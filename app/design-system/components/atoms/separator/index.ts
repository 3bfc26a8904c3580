export * from './separator'

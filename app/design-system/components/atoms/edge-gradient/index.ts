export * from './edge-fade'
export * from './edge-gradient'

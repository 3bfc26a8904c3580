export * from './text-gradient'

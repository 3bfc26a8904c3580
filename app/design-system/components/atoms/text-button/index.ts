export * from './text-button'

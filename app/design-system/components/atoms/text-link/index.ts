export * from './text-link'

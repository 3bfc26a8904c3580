export * from './text-with-links'

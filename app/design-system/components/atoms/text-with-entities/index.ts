export * from './text-with-entities'

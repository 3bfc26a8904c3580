export * from './post-header'

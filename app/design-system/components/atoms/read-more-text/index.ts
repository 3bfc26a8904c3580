export * from './read-more-text'

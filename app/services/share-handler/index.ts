export * from './share-handler'

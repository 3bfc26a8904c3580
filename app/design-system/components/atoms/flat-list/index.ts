export * from './flat-list'

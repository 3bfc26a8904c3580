export * from './badged-view'

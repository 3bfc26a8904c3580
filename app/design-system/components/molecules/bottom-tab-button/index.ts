export * from './bottom-tab-button'

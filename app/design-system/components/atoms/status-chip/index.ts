export * from './status-chip'

export * from './verified-text'

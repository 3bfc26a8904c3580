export * from './attributed-text'
export * from './parse-attributed-string'

export * from './pager'

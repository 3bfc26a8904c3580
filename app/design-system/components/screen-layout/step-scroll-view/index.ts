export * from './step-scroll-view'

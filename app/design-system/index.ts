export * from './components/atoms'
export * from './components/molecules'
export * from './components/organisms'
export * from './components/screen-layout'

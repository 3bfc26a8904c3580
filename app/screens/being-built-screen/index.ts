export * from './being-built'
export * from './being-built-screen'

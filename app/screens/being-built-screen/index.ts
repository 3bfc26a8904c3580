export * from './being-built-screen'

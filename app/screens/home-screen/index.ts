export * from './home-screen'

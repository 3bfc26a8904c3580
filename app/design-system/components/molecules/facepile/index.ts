export * from './facepile'

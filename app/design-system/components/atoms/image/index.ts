export * from './convert-source'
export * from './image'
export * from './use-image-size'

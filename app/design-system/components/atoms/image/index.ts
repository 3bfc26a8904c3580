export * from './convert-source'
export * from './image'
export { Photo } from './photo'
export * from './use-image-size'

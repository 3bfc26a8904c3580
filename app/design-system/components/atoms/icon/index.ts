export * from './icon'
export * from './icon-sets'
export * from './icons'

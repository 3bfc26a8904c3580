export { color } from './color'
export { themePalette } from './palette'
export { spacing } from './spacing'
export { timing } from './timing'

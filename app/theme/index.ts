export { color } from './color'
export { spacing } from './spacing'
export { timing } from './timing'
export { palette } from './palette'

export { PressableOpacity } from './pressable-opacity'
export type { PressableOpacityProps } from './pressable-opacity.types'

export { Button, type ButtonProps } from './button'
export type { ButtonPreset } from './button.presets'

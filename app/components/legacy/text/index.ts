export { getFontFromWeight } from './font-from-weight'
export { Text, type TextProps } from './text'
export { presets, type TextPreset } from './text.presets'

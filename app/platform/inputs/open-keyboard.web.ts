import type { OpenKeyboard } from './open-keyboard.types'

export const openKeyboard: OpenKeyboard = ({ current: field }) => field?.focus()

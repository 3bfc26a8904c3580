import { IS_ANDROID } from 'app/platform/constants'
import type { RefObject } from 'react'

type Field = RefObject<{ focus(): void } | null>

/** Opens the keyboard for a field once the screen that holds it has arrived. */
export const focusKeyboard = (field: Field, delay = 300) => setTimeout(() => field.current?.focus(), delay)

/** Only Android needs the delay here. */
export const focusKeyboardForPhone = (field: Field, delay = 300) =>
  IS_ANDROID ? focusKeyboard(field, delay) : field.current?.focus()

import { IS_ANDROID } from 'app/platform/constants'
import type { RefObject } from 'react'

type Field = RefObject<{ focus(): void } | null>

/** Focuses a field after the screen's transition, to open the keyboard. */
export const focusKeyboard = (field: Field, delay = 300) => setTimeout(() => field.current?.focus(), delay)

/** Only Android needs the delay here. */
export const focusKeyboardForPhone = (field: Field, delay = 300) =>
  IS_ANDROID ? focusKeyboard(field, delay) : field.current?.focus()

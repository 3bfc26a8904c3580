import { IS_ANDROID } from 'app/platform/constants'
import { openKeyboard } from 'app/platform/inputs/open-keyboard'
import type { Focusable } from 'app/platform/inputs/open-keyboard.types'

/** Focuses a field after the screen's transition, to open the keyboard. */
export const focusKeyboard = (field: Focusable, delay = 300) => setTimeout(() => openKeyboard(field), delay)

/** For phone-number fields, which need the delay only on Android. */
export const focusKeyboardForPhone = (field: Focusable, delay = 300) =>
  IS_ANDROID ? focusKeyboard(field, delay) : field.current?.focus()

import { IS_ANDROID } from 'app/platform/constants'
import type { RefObject } from 'react'
import { Keyboard, type TextInput } from 'react-native'

type Field = RefObject<{ focus(): void } | null>

/** Focuses a field after the screen's transition, to open the keyboard. */
export const focusKeyboard = (field: Field, delay = 300) => setTimeout(() => field.current?.focus(), delay)

/** At once. Android's "Back" closes the keyboard and leaves the focus: React Native wouldn't open it again. */
export function openKeyboard({ current: field }: RefObject<TextInput | null>) {
  if (IS_ANDROID && !Keyboard.isVisible()) field?.blur()
  field?.focus()
}

/** Only Android needs the delay here. */
export const focusKeyboardForPhone = (field: Field, delay = 300) =>
  IS_ANDROID ? focusKeyboard(field, delay) : field.current?.focus()

import { createElement } from 'react'
import { TextInput, type TextStyle } from 'react-native'
import type { NativeFieldProps } from './field.types'

/** react-native-web uses an older prop for the return key, and multiline inputs need a key listener. */
const BrowserField = ({ submitBehavior: wanted, ...props }: NativeFieldProps) => {
  const submitBehavior = wanted ?? (props.multiline || hasSoftKeyboard() ? undefined : 'submit')
  return createElement(TextInput, {
    ...props,
    style: [props.style, cutOff],
    ...(submitBehavior && {
      blurOnSubmit: submitBehavior === 'blurAndSubmit',
      onSubmitEditing: props.onSubmitEditing ?? (() => {}),
    }),
  })
}

/** A long placeholder ends in dots. */
const cutOff = { textOverflow: 'ellipsis' } as TextStyle

/** The return key hides it by leaving the field. */
const hasSoftKeyboard = () => Boolean(window.matchMedia?.('(pointer: coarse)').matches)

export const useNativeField = () => BrowserField

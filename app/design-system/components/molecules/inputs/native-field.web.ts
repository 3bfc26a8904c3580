import { createElement } from 'react'
import { TextInput } from 'react-native'
import type { NativeFieldProps } from './field.types'

/** react-native-web only has the older `blurOnSubmit`, which also needs `onSubmitEditing` in multiline inputs. */
const BrowserField = ({ submitBehavior: wanted, ...props }: NativeFieldProps) => {
  const submitBehavior = wanted ?? (props.multiline || hasSoftKeyboard() ? undefined : 'submit')
  return createElement(TextInput, {
    ...props,
    ...(submitBehavior && {
      blurOnSubmit: submitBehavior === 'blurAndSubmit',
      onSubmitEditing: props.onSubmitEditing ?? (() => {}),
    }),
  })
}

/** A soft keyboard's return key must blur the field, which closes the keyboard. */
const hasSoftKeyboard = () => Boolean(window.matchMedia?.('(pointer: coarse)').matches)

export const useNativeField = () => BrowserField

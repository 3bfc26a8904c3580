import type { RefObject } from 'react'
import type { TextInput } from 'react-native'
import { TextField, type TextFieldProps } from '../legacy/text-field'
import { styles } from './form-cells.styles'

type FormTextFieldProps = TextFieldProps & {
  /** The next field, which the return key focuses. */
  nextField?: RefObject<TextInput | null>
}

export const FormTextField = ({ nextField, style, inputStyle, ...props }: FormTextFieldProps) => (
  <TextField
    returnKeyType="next"
    submitBehavior={nextField ? 'submit' : undefined}
    autoCorrect={false}
    onSubmitEditing={() => nextField?.current?.focus()}
    {...props}
    style={[styles.cell, styles.typed, style]}
    inputStyle={[styles.input, props.multiline && styles.multiline, inputStyle]}
  />
)

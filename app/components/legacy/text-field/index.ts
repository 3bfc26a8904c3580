export { TextField, type TextFieldProps } from './text-field'
export { TextFieldPassword } from './text-field-password'

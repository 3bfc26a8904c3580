export { FillInput, type FillInputProps } from './fill-input'
export { GeneralInput, type GeneralInputProps } from './general-input'
export { PhoneInput, type PhoneInputHandle, type PhoneInputProps } from './phone-input'

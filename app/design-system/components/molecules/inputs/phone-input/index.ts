export { PhoneInput, type PhoneInputHandle, type PhoneInputProps } from './phone-input'

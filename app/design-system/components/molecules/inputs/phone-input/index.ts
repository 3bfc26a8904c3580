export { PhoneInput, type PhoneInputHandle } from './phone-input'

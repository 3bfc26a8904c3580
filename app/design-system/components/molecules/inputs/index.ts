export { FillInput } from './fill-input'
export { GeneralInput } from './general-input'
export { PhoneInput, type PhoneInputHandle } from './phone-input'

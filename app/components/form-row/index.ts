export { FormRow, PRESETS } from './form-row'

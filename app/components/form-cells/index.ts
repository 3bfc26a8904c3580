export { FormLabel } from './form-label'
export { FormTextCell } from './form-text-cell'
export { FormTextField } from './form-text-field'
export { FormToggleField } from './form-toggle-field'

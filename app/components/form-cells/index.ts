export { FormLabel } from './form-label'
export { FormTextCell } from './form-text-cell'
export { FormToggleField } from './form-toggle-field'

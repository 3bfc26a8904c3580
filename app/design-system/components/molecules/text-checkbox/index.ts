export { TextCheckbox } from './text-checkbox'

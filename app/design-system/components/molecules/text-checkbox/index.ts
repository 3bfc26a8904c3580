export { TextCheckbox, type TextCheckboxProps } from './text-checkbox'

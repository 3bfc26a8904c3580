export { SelectRow, TickRow } from './person-rows'
export { PickerList, type PickerRowProps } from './picker-list'
export { findByName, usePicker } from './use-picker'

export { RadioRow, type RadioRowProps, type RadioSection } from './radio-row'

export { HeaderRow, type HeaderRowProps } from './header-row'

export { HeaderRow } from './header-row'

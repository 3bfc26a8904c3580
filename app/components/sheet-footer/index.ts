export { SheetFooter } from './sheet-footer'

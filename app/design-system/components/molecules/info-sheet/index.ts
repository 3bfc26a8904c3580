export { InfoSheet } from './info-sheet'

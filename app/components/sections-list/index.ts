export { SectionsList } from './sections-list'

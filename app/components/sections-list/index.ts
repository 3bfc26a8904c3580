export { type ListSection, SectionsList, type SectionsListProps } from './sections-list'

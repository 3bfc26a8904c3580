export { EventStructurePanel } from './event-structure-panel'
export { ExpandableEventStructuresSection } from './expandable-event-structures-section'

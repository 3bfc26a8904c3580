export { SlidePanel } from './slide-panel'

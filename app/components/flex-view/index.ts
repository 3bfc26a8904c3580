export { FlexView, type FlexViewProps } from './flex-view'

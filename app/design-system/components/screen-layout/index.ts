export { LoadingView } from './loading-view'
export { StepScrollView } from './step-scroll-view'

export { defaultBarColor, defaultBG, ProgressBar, type ProgressBarProps, type ProgressSection } from './progress-bar'

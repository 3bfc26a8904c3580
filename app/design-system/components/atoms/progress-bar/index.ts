export { defaultBarColor, defaultBG, ProgressBar, type ProgressBarProps } from './progress-bar'

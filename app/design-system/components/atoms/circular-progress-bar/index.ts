export {
  backgroundGradient,
  CircularProgressBar,
  type CircularProgressBarProps,
  progressGradient,
} from './circular-progress-bar'

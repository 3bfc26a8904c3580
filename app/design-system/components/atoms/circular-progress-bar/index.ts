export { backgroundGradient, CircularProgressBar, progressGradient } from './circular-progress-bar'

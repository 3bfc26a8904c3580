export { SubmitFeedbackScreen } from './submit-feedback-screen'

export { PhoneOnboarding } from './phone-onboarding'
export type { OnboardingStep } from './steps'

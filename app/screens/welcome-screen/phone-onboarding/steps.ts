export const ONBOARDING_STEPS = [
  'ADD_YOUR_MOBILE_NUMBER',
  'VERIFY_YOUR_PHONE',
  'PUSH_NOTIFICATION',
  'PICK_USERNAME',
  'CHOOSE_PROFILE',
] as const

export type OnboardingStep = (typeof ONBOARDING_STEPS)[number]

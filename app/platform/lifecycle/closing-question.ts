import type { ClosingQuestion } from './closing-question.types'

/** No-op on phones: leaving the app doesn't close it. */
export const { setAsksBeforeClosing }: ClosingQuestion = { setAsksBeforeClosing() {} }

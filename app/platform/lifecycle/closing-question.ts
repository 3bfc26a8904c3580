import type { ClosingQuestion } from './closing-question.types'

/** A phone keeps the app that one leaves. */
export const { setAsksBeforeClosing }: ClosingQuestion = { setAsksBeforeClosing() {} }
